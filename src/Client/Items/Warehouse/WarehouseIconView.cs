namespace VEM.Items;

/// <summary>An item on a shelf, with the time that it has left.</summary>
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
