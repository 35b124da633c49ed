using VEM.Network.Domain;

namespace VEM.Server;

/// <summary>The player's items, in three tabs. Money is left out, because the header shows it.</summary>
sealed class WarehouseEndpoints : IEndpoints
{
    /// <summary>The client treats an item with 0 or more as a pack.</summary>
    const int NoPack = -1;

    static readonly ItemUse[] items =
    [
        ItemUse.Box,
        ItemUse.Ticket,
        ItemUse.Stamina,
        ItemUse.Potion,
        ItemUse.Key,
        ItemUse.Coin,
        ItemUse.Food,
        ItemUse.Find,
    ];

    static readonly ItemUse[] materials =
    [
        ItemUse.Growth,
        ItemUse.Attribute,
        ItemUse.Awaken,
        ItemUse.Skill,
        ItemUse.Smith,
        ItemUse.Present,
    ];

    public void Add(EndpointTable table) =>
        table.On<WarehouseEntity>(ApiName.WarehouseList, call => new() { warehouse_list = Lists(call) });

    public static WarehouseListEntity[] Lists(Call call)
    {
        ILookup<ItemUse, Item> held = call.Player.Get<ItemBook>().Ids(call.Now).Select(ItemTable.Get).ToLookup(item => item.Use);
        return
        [
            new WarehouseListEntity
            {
                item_list = Shelf(items),
                stren_list = Shelf(materials),
                chara_piece_list = Shelf(ItemUse.Piece),
            },
        ];

        WarehouseItemEntity[] Shelf(params ItemUse[] uses) => [.. uses.SelectMany(use => held[use]).Select(item => Row(call, item))];
    }

    /// <summary>
    /// Returns the row of an item. If only some of them expire, the text says so: a date beside the icon would seem to apply to all. A
    /// gacha's tokens expire with its run.
    /// </summary>
    static WarehouseItemEntity Row(Call call, Item item)
    {
        int held = call.Held(item.Id);
        Reward? first = call.Player.Get<ItemBook>().Passing(call.Now).FirstOrDefault(lot => lot.Id == item.Id);
        DateTimeOffset? end = first?.Count == held ? first.Until : TokenEnd(call, item);
        string some =
            first?.Until is { } soon && end is null ? $"\n※うち{first.Count}個は、{TimeText.Until(soon.DateTime.AddMinutes(-1))}" : "";
        return new WarehouseItemEntity
        {
            item_id = item.Id,
            item_type = (int)item.Class,
            have_count = held,
            item_name = item.Name,
            rarity = item.Rarity,
            detail = call.Describe(Reward.Item(item.Id)).Text + some,
            illust_id = item.Illust,
            group_item_cost_count = PackTable.Find(item.Id)?.Cost ?? NoPack,
            end_date = end is null ? "" : TimeText.LastMinute(end.Value),
            limit_date_text = end is null ? "" : TimeText.DaysLeft(end.Value, call.Now),
            gacha_id = item.Gacha,
        };
    }

    static DateTimeOffset? TokenEnd(Call call, Item item) =>
        GachaTable.EndingTokens(call).Where(each => each.Token.Item == item.Id).Select(each => (DateTimeOffset?)each.End).FirstOrDefault();
}
