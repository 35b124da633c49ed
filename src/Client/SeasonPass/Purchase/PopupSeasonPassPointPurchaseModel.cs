namespace VEM.SeasonPass;

/// <summary>How many units of points to buy, and what they would cost and reach.</summary>
public sealed class PopupSeasonPassPointPurchaseModel(SeasonPassPointDataEntity offer, IEnumerable<SeasonPassListItemModel> rows)
    : PopupModel(PopupLayer.First, PopupButtons.CrossNoYes, autoHide: true)
{
    readonly SeasonPassListItemModel[] ahead = [.. rows.Where(row => !row.IsClear)];
    readonly Purse purse = Purse.For(offer.cost_id, offer.cost_mtrl_list);

    /// <summary>Its count is what one unit brings.</summary>
    public RewardDetail PointItem { get; } = RewardDetail.Of(offer.product_detail_data);

    /// <summary>The price of a unit.</summary>
    public int PointRate => offer.cost_count;

    /// <summary>The units that are chosen.</summary>
    public int PurchasePoint { get; private set; }
    public int BeforePoint => PointItem.HaveCount;
    public int AfterPoint => BeforePoint + PurchasePoint * PointItem.Count;

    /// <summary>The free stones, then the paid ones.</summary>
    public Balance[] Stones => purse.After(PointRate * PurchasePoint);

    /// <summary>What the chosen units would newly reach on the player's tracks.</summary>
    public RewardDetail[] Preview =>
        [.. from row in ahead where row.Point <= AfterPoint from cell in row.Cells where cell?.IsOpen == true select cell.Item];

    /// <summary>As many as reach the last row that does not repeat, and can be paid.</summary>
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
