namespace VEM.Team;

/// <summary>The parts around the start and skip buttons: the cost, the lock, and the option to pay with an item.</summary>
[FromTemplate]
public sealed class DepartureView : Component
{
    /// <summary>The cost, on the start button and on the unlock button that can cover it.</summary>
    SortieCostView[] costs = [];

    SceneObject skipLock = null!;
    VEMToggleUseItemButton useItemBtn = null!;

    public Observable<Unit> OnClickUseItemBtn => useItemBtn.OnClick;

    public void UpdateCost(SortieCost cost) => Array.ForEach(costs, shown => shown.UpdateCost(cost));

    public void UpdateSkipLock(bool isLocked) => skipLock.SetActive(isLocked);

    /// <summary>Updates the option to pay with an item. It is disabled if the player has too few.</summary>
    public Task UpdateUseItem(SortieCost item, bool isUsed)
    {
        useItemBtn.SetInteractable(item.IsEnough);
        useItemBtn.SetSelected(isUsed);
        useItemBtn.UpdateItemCount(item.Held);
        return useItemBtn.UpdateItemIcon(item.IconPath);
    }
}
