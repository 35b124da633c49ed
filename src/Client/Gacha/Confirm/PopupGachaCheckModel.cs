namespace VEM.Gacha;

public enum PopupGachaCheckButtons
{
    Close = 0,
    Cancel = 1,
    Draw = 2,
    Shop = 3,
}

/// <summary>The amount of an item that the player has before and after a gacha draw.</summary>
/// <param name="Next">The amount after the draw; below 0 if the player has too few.</param>
public sealed record GachaHolding(GachaCostItemEntity Item, int Next)
{
    public int Current => Item.item_count;
}

/// <summary>The question before a gacha draw, with the amounts that the player has before and after it.</summary>
public sealed class PopupGachaCheckModel : PopupModel
{
    /// <param name="isGuided">Whether only the draw button works.</param>
    public PopupGachaCheckModel(GachaModel gacha, GachaDetailModel trade, bool isGuided)
        : base(PopupLayer.First, [new(0, Se.Cancel), new(1, Se.Cancel), new(2, Se.Decide), new(3, Se.Decide)], autoHide: true)
    {
        (Gacha, Trade) = (gacha, trade);
        BtnEnables = isGuided ? [false, false, true, false, false] : null;
        (Free, Item) =
            trade.UseItemType == UseItemType.Free
                ? SpendStones(trade.Purse, trade.UseItemCount)
                : (null, new GachaHolding(trade.CostItemData, trade.CostItemData.item_count - trade.UseItemCount));
    }

    public GachaModel Gacha { get; }
    public GachaDetailModel Trade { get; }

    /// <summary>Which buttons work. The last entry is for the area beside the window. Null enables all.</summary>
    public bool[]? BtnEnables { get; }

    /// <summary>The free stones; null if they can't be used for this draw.</summary>
    public GachaHolding? Free { get; }

    /// <summary>The paid stones, or the other item that the draw costs.</summary>
    public GachaHolding Item { get; }

    /// <summary>Whether the player repeats the tutorial's draw. The new characters then replace those of the previous draw.</summary>
    public bool IsAnotherFirstDraw => GachaRootModel.IsGachaTutorial && BtnEnables is null;

    public string ItemName => Trade.CostItemData.item_name;
    public bool IsLack => Free?.Next < 0 || Item.Next < 0;

    /// <summary>
    /// Calculates how many stones are left after a draw. Free stones are used first. If the player has too few stones, the number of free
    /// ones becomes negative.
    /// </summary>
    static (GachaHolding? Free, GachaHolding Paid) SpendStones(GachaPurse purse, int cost)
    {
        int fromPaid = Math.Clamp(cost - purse.FreeStones.item_count, 0, purse.PaidStones.item_count);
        return (
            new(purse.FreeStones, purse.FreeStones.item_count + fromPaid - cost),
            new(purse.PaidStones, purse.PaidStones.item_count - fromPaid)
        );
    }

    /// <summary>Called when the popup has opened.</summary>
    public Action? Opened { get; init; }
}
