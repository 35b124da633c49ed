namespace VEM.Gacha;

/// <summary>The points or pick-up tickets of a gacha that has ended, and the items into which they were converted.</summary>
public sealed record GachaChangeExtraItemModel(GachaChangeExtraItemModel.Side From, GachaChangeExtraItemModel.Side To)
{
    public sealed record Side(string Name, string IllustId, int Count);

    public static GachaChangeExtraItemModel Of(GachaChangeGachaPointPopupDataEntity row) =>
        new(
            new(row.gacha_point_name, row.gacha_point_illust_id, row.gacha_point_count),
            new(row.change_item_name, row.change_item_illust_id, row.change_item_count)
        );

    public static GachaChangeExtraItemModel Of(GachaChangePickupTicketPopupDataEntity row) =>
        new(
            new(row.item_name, row.item_illust_id, row.have_count),
            new(row.change_item_name, row.change_item_illust_id, row.change_item_count)
        );
}
