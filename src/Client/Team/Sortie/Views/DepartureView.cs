namespace VEM.Team;

/// <summary>What goes with the start and the skip: the cost, the lock, and the choice to pay with an item.</summary>
[FromTemplate]
public sealed class DepartureView : Component
{
    /// <summary>On the start, and on the release that may cover it.</summary>
    SortieCostView[] costs = [];

    SceneObject skipLock = null!;
    VEMToggleUseItemButton useItemBtn = null!;

    public Observable<Unit> OnClickUseItemBtn => useItemBtn.OnClick;

    public void UpdateCost(SortieCost cost) => Array.ForEach(costs, shown => shown.UpdateCost(cost));

    public void UpdateSkipLock(bool isLocked) => skipLock.SetActive(isLocked);

    /// <summary>With too few of the item it can't be chosen.</summary>
    public Task UpdateUseItem(SortieCost item, bool isUsed)
    {
        useItemBtn.SetInteractable(item.IsEnough);
        useItemBtn.SetSelected(isUsed);
        useItemBtn.UpdateItemCount(item.Held);
        return useItemBtn.UpdateItemIcon(item.IconPath);
    }
}
