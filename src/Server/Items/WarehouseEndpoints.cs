using VEM.Network.Domain;

namespace VEM.Server;

/// <summary>What a player holds, on three shelves. Money is left out: the header shows it.</summary>
sealed class WarehouseEndpoints : IEndpoints
{
    /// <summary>From 0 on, the client takes an item for a pack.</summary>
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

    /// <summary>Of an item's several ends, it tells the nearest.</summary>
    static WarehouseItemEntity Row(Call call, Item item)
    {
        DateTimeOffset? end = call.Player.Get<ItemBook>().Passing(call.Now).FirstOrDefault(lot => lot.Id == item.Id)?.Until;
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
            limit_date_text = end is null ? "" : TimeText.DaysLeft(end.Value - call.Now),
            gacha_id = item.Gacha,
        };
    }
}
