namespace VEM.Quest;

/// <summary>One price.</summary>
/// <param name="stoneCost">The price.</param>
/// <param name="costCount">The purchases that it holds for.</param>
/// <param name="isLine">Whether a line parts it from the next row.</param>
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
