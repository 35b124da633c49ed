namespace VEM.Quest;

public sealed class PopupStaminaRecoveryStoneCostListItemView : ListItemViewBase
{
    [FromTemplate]
    VEMTextLabel costCount = null!;

    [FromTemplate]
    VEMTextLabel jewelCost = null!;

    [FromTemplate]
    SceneObject lineObject = null!;

    public override void UpdateView(IListItemModel model)
    {
        base.UpdateView(model);
        var price = (PopupStaminaRecoveryStoneCostListItemModel)model;
        costCount.SetText(price.CostCount);
        jewelCost.SetText(price.StoneCost);
        lineObject.SetActive(price.IsLine);
    }
}
