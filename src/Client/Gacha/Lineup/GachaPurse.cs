namespace VEM.Gacha;

/// <summary>The kinds of items with which the player can pay for a gacha draw.</summary>
public enum UseItemType
{
    None = 0,

    /// <summary>Stones: first free ones, then paid ones for the rest.</summary>
    Free = 1,
    Paid = 2,
    PickupTicket = 6,
}

/// <summary>The items with which the player can pay for gacha draws. The amounts come from the server's last answer.</summary>
public sealed class GachaPurse(IReadOnlyList<GachaCostItemEntity> items)
{
    sealed class Nothing : GachaCostItemEntity;

    public GachaCostItemEntity FreeStones => Last(item => KindOf(item.item_type) == UseItemType.Free);
    public GachaCostItemEntity PaidStones => Last(item => KindOf(item.item_type) == UseItemType.Paid);

    public static UseItemType KindOf(int costType) =>
        (CostType)costType switch
        {
            CostType.Stone => UseItemType.Free,
            CostType.PaidStone => UseItemType.Paid,
            CostType.Item => UseItemType.PickupTicket,
            _ => UseItemType.None,
        };

    /// <summary>Returns an item. One that isn't in the server's answer has no name and a count of 0.</summary>
    public GachaCostItemEntity Find(int itemId) => Last(item => item.item_id == itemId);

    GachaCostItemEntity Last(Func<GachaCostItemEntity, bool> matches) => items.LastOrDefault(matches) ?? new Nothing();
}
