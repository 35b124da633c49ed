namespace VEM.Events;

/// <summary>What a pull has drawn, and what can be pulled after it.</summary>
public sealed class BoxGachaResultModel : IModel
{
    BoxGachaEventExecEntity entity = new();

    public BoxGachaListItemModel[] Prizes { get; private set; } = [];
    public BoxPulls Pulls { get; private set; } = null!;
    public bool IsConvartPiece => entity.is_convert_chara_piece > 0;
    public bool IsItemCountLimit => entity.is_item_count_limit > 0;
    public bool IsUpdateGacha => entity.is_gacha_update > 0;
    public bool IsEnableNextGacha => Pulls.Stock > 0;

    /// <param name="multipleCount">The multiple pull to offer, as far as the stock allows it.</param>
    public void InjectData(BoxGachaEventExecEntity answer, int multipleCount)
    {
        entity = answer;
        Prizes = BoxGachaListItemModel.Of(answer.emission_list);
        Pulls = new(answer.trade_list, answer.total_remaining_stock_count, answer.cost_item_data);
        Pulls.ChooseUpTo(multipleCount);
    }
}
