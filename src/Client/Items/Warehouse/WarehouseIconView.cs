namespace VEM.Items;

/// <summary>An item on a shelf, with the time that it has left.</summary>
public sealed class WarehouseIconView : CommonListIconView
{
    [FromTemplate]
    SceneObject remainingTimeRoot = null!;

    [FromTemplate]
    VEMTextLabel remainingTimeText = null!;

    public override void UpdateView(IListItemModel model)
    {
        base.UpdateView(model);
        string left = ((PopupQuestDetailListItemModel)model).RemainingTime;
        remainingTimeRoot.SetActive(left.Length > 0);
        remainingTimeText.SetText(left);
    }
}
