namespace VEM.Team;

/// <summary>What goes with the start and the skip: the cost, the lock, and the choice to pay with an item.</summary>
public sealed class DepartureView : Component
{
    static readonly SKColor tooLittle = SKColor.Parse("#ff5a5a");

    [FromTemplate]
    SceneObject startCostRoot = null!;

    [FromTemplate]
    SceneObject staminaIcon = null!;

    [FromTemplate]
    SpriteView costItemIcon = null!;

    [FromTemplate]
    VEMTextLabel costCaption = null!;

    [FromTemplate]
    VEMTextLabel currentText = null!;

    [FromTemplate]
    VEMTextLabel resultText = null!;

    [FromTemplate]
    SceneObject skipLock = null!;

    [FromTemplate]
    VEMToggleUseItemButton useItemBtn = null!;

    public Observable<Unit> OnClickUseItemBtn => useItemBtn.OnClick;

    public void UpdateCost(SortieCost cost)
    {
        startCostRoot.SetActive(cost.Need > 0);
        staminaIcon.SetActive(cost.Type == eStageCostType.Stamina);
        costCaption.SetText(cost.Caption);
        if (cost.IconPath.Length > 0)
            costItemIcon.UpdateRender(cost.IconPath).Forget();
        else
            costItemIcon.UpdateToBlank();
        foreach (var (label, amount) in new[] { (currentText, cost.Held), (resultText, cost.Left) })
        {
            label.SetText($"{amount}");
            label.SetColor(cost.IsEnough ? SKColors.White : tooLittle);
        }
    }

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
