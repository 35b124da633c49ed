namespace VEM.SeasonPass;

/// <summary>How many packs of points the player wants to buy, what they cost, and which rewards the player would reach with them.</summary>
public sealed class PopupSeasonPassPointPurchaseModel(SeasonPassPointDataEntity offer, IEnumerable<SeasonPassListItemModel> rows)
    : PopupModel(PopupLayer.First, PopupButtons.CrossNoYes, autoHide: true)
{
    readonly SeasonPassListItemModel[] ahead = [.. rows.Where(row => !row.IsClear)];
    readonly Purse purse = Purse.For(offer.cost_id, offer.cost_mtrl_list);

    /// <summary>The points as an item. Its count is the number of points in one pack.</summary>
    public RewardDetail PointItem { get; } = RewardDetail.Of(offer.product_detail_data);

    /// <summary>The price of one pack.</summary>
    public int PointRate => offer.cost_count;

    /// <summary>The number of packs that the player has chosen.</summary>
    public int PurchasePoint { get; private set; }
    public int BeforePoint => PointItem.HaveCount;
    public int AfterPoint => BeforePoint + PurchasePoint * PointItem.Count;

    /// <summary>The player's free stones and paid stones, before and after the purchase.</summary>
    public Balance[] Stones => purse.After(PointRate * PurchasePoint);

    /// <summary>The additional rewards that the player would reach with the chosen packs, on the tracks that the player has.</summary>
    public RewardDetail[] Preview =>
        [.. from row in ahead where row.Point <= AfterPoint from cell in row.Cells where cell?.IsOpen == true select cell.Item];

    /// <summary>
    /// The maximum number of packs: enough for the last row that doesn't repeat, but no more than the player can pay for.
    /// </summary>
    public int MaxCount
    {
        get
        {
            int need = (ahead.LastOrDefault(row => !row.IsLoop)?.Point ?? 0) - BeforePoint;
            return need < 1 || PointItem.Count < 1 ? 0 : Math.Min((need + PointItem.Count - 1) / PointItem.Count, purse.Affords(PointRate));
        }
    }

    public void SetPurchasePoint(StepCountBtn step) =>
        PurchasePoint = step switch
        {
            StepCountBtn.MinusBtn => Math.Max(0, PurchasePoint - 1),
            StepCountBtn.PlusBtn => Math.Min(MaxCount, PurchasePoint + 1),
            StepCountBtn.MaxBtn => MaxCount,
            _ => 0,
        };

    public GetProductRequestEntity Request() =>
        new()
        {
            shop_id = offer.shop_id,
            product_id = offer.product_id,
            select_count = PurchasePoint,
        };
}
