namespace VEM.Gacha;

public enum PopupGachaCheckButtons
{
    Close = 0,
    Cancel = 1,
    Draw = 2,
    Shop = 3,
}

/// <summary>How many of an item the player has before a draw and after it.</summary>
/// <param name="Next">Below 0 where there are too few.</param>
public sealed record GachaHolding(GachaCostItemEntity Item, int Next)
{
    public int Current => Item.item_count;
}

/// <summary>What a draw would do to the player's holdings.</summary>
public sealed class PopupGachaCheckModel : PopupModel
{
    /// <param name="isGuided">Nothing but the draw button answers.</param>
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

    /// <summary>Null for a draw that free stones can't pay.</summary>
    public GachaHolding? Free { get; }

    /// <summary>The paid stones, or what else the draw costs.</summary>
    public GachaHolding Item { get; }

    /// <summary>In the tutorial, drawing again replaces those who came with the draw before.</summary>
    public bool IsAnotherFirstDraw => GachaRootModel.IsGachaTutorial && BtnEnables is null;

    public string ItemName => Trade.CostItemData.item_name;
    public bool IsLack => Free?.Next < 0 || Item.Next < 0;

    /// <summary>Free stones go first. What both together lack is told with the free ones.</summary>
    static (GachaHolding? Free, GachaHolding Paid) SpendStones(GachaPurse purse, int cost)
    {
        int fromPaid = Math.Clamp(cost - purse.FreeStones.item_count, 0, purse.PaidStones.item_count);
        return (
            new(purse.FreeStones, purse.FreeStones.item_count + fromPaid - cost),
            new(purse.PaidStones, purse.PaidStones.item_count - fromPaid)
        );
    }

    /// <summary>Called when the popup stands.</summary>
    public Action? Opened { get; init; }
}
