namespace VEM.Gacha;

/// <summary>What a draw is paid with.</summary>
public enum UseItemType
{
    None = 0,

    /// <summary>Free stones first, and paid ones for the rest.</summary>
    Free = 1,
    Paid = 2,
    PickupTicket = 6,
}

/// <summary>What the player held to pay draws with, when an answer was given.</summary>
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

    /// <summary>An item that the answer has not told of has no name, and none of it is held.</summary>
    public GachaCostItemEntity Find(int itemId) => Last(item => item.item_id == itemId);

    GachaCostItemEntity Last(Func<GachaCostItemEntity, bool> matches) => items.LastOrDefault(matches) ?? new Nothing();
}
