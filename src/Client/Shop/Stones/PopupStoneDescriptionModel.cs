namespace VEM.Shop;

/// <summary>The player's stones: how many are free and paid, on what terms, and until when.</summary>
public sealed class PopupStoneDescriptionModel(StoneDetailResultEntity answer) : ReadingPopupModel
{
    public TabModel Tab { get; } = TabModel.Of(["内訳", "利用規約", "利用期限"], selected: 0);

    public int FreeStoneCount => answer.free_stone_count;

    public int PaidStoneCount => answer.paid_stone_count;

    public ListModel StoneDetailList { get; } =
        ListModel.OfClickable((answer.stone_detail_list ?? []).Select((lot, position) => new ExpirationDateListItemModel(lot, position)));

    public override void Dispose()
    {
        Tab.Dispose();
        StoneDetailList.Dispose();
        base.Dispose();
    }
}
