namespace VEM.Events;

/// <summary>The prizes of the last pull, and the pulls that are possible after it.</summary>
public sealed class BoxGachaResultModel : IModel
{
    BoxGachaEventExecEntity entity = new();

    public BoxGachaListItemModel[] Prizes { get; private set; } = [];
    public BoxPulls Pulls { get; private set; } = null!;
    public bool IsConvartPiece => entity.is_convert_chara_piece.IsSet();
    public bool IsItemCountLimit => entity.is_item_count_limit.IsSet();
    public bool IsUpdateGacha => entity.is_gacha_update.IsSet();
    public bool IsEnableNextGacha => Pulls.Stock > 0;

    /// <param name="multipleCount">
    /// The number of prizes for which a pull is selected. If fewer are left, a smaller pull is selected.
    /// </param>
    public void InjectData(BoxGachaEventExecEntity answer, int multipleCount)
    {
        entity = answer;
        Prizes = BoxGachaListItemModel.Of(answer.emission_list);
        Pulls = new(answer.trade_list, answer.total_remaining_stock_count, answer.cost_item_data);
        Pulls.ChooseUpTo(multipleCount);
    }
}
