namespace VEM.Items;

/// <summary>An item in the warehouse, with the time until it expires.</summary>
[FromTemplate]
public sealed class WarehouseIconView : CommonListIconView
{
    SceneObject remainingTimeRoot = null!;
    VEMTextLabel remainingTimeText = null!;

    protected override void Draw(PopupQuestDetailListItemModel item)
    {
        base.Draw(item);
        string left = item.RemainingTime;
        remainingTimeRoot.SetActive(left.Length > 0);
        remainingTimeText.SetText(left);
    }
}
