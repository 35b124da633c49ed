namespace VEM.Quest;

/// <summary>A row with one price.</summary>
/// <param name="stoneCost">The price.</param>
/// <param name="costCount">The purchases to which the price applies, such as "1～3".</param>
/// <param name="isLine">Whether there is a line between this row and the next one.</param>
public sealed class PopupStaminaRecoveryStoneCostListItemModel(string stoneCost, string costCount, bool isLine) : PlainListItemModel(0)
{
    public string StoneCost => stoneCost;
    public string CostCount => costCount;
    public bool IsLine => isLine;
}

[FromTemplate]
public sealed class PopupStaminaRecoveryStoneCostListItemView : ListItemViewBase<PopupStaminaRecoveryStoneCostListItemModel>
{
    VEMTextLabel costCount = null!;
    VEMTextLabel jewelCost = null!;
    SceneObject lineObject = null!;

    protected override void Draw(PopupStaminaRecoveryStoneCostListItemModel price)
    {
        costCount.SetText(price.CostCount);
        jewelCost.SetText(price.StoneCost);
        lineObject.SetActive(price.IsLine);
    }
}
