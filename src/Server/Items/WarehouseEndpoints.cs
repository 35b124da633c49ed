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

    static readonly ItemUse[] materials = [ItemUse.Growth, ItemUse.Element, ItemUse.Awaken, ItemUse.Skill, ItemUse.Smith, ItemUse.Present];

    public void Add(EndpointTable table) =>
        table.On<WarehouseRepository>(ApiName.WarehouseList, call => new WarehouseRepository { result = { warehouse_list = Lists(call) } });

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

    /// <summary>If an item has several expiry dates, the earliest is shown. A gacha's tokens end with its run.</summary>
    static WarehouseItemEntity Row(Call call, Item item)
    {
        DateTimeOffset? end = call.Player.Get<ItemBook>().Passing(call.Now).FirstOrDefault(lot => lot.Id == item.Id)?.Until
            ?? GachaTable
                .EndingTokens(call)
                .Where(each => each.Token.Item == item.Id)
                .Select(each => (DateTimeOffset?)each.End)
                .FirstOrDefault();
        return new WarehouseItemEntity
        {
            item_id = item.Id,
            item_type = (int)item.Class,
            have_count = call.Held(item.Id),
            item_name = item.Name,
            rarity = item.Rarity,
            detail = item.Text,
            illust_id = item.Illust,
            group_item_cost_count = PackTable.Find(item.Id)?.Cost ?? NoPack,
            end_date = end is null ? "" : TimeText.LastMinute(end.Value),
            limit_date_text = end is null ? "" : TimeText.DaysLeft(end.Value, call.Now),
            gacha_id = item.Gacha,
        };
    }
}
