namespace VEM.Equipment;

public sealed class PopupEquipEnchantResultView : PopupViewBase
{
    [FromTemplate]
    EnchantRowsView beforeRows = null!;

    [FromTemplate]
    EnchantRowsView afterRows = null!;

    [FromTemplate]
    CostListView costs = null!;

    [FromTemplate]
    SceneObject attentionRoot = null!;

    [FromTemplate]
    ButtonWrapper continuousEnchantBtn = null!;

    public Observable<Unit> OnClickContinuousEnchantBtn => continuousEnchantBtn.OnClick;

    /// <summary>Shows all but what was drawn.</summary>
    public void Show(PopupEquipEnchantResultModel model)
    {
        EnchantTarget target = model.Target;
        beforeRows.Show(target.Among(model.Before), target);
        afterRows.Show(target.Among(model.Before), target);
        afterRows.Veil(target);
        costs.Show(model.Data.CostOf(target));
        continuousEnchantBtn.UpdateInteractable(model.Data.CanEnchant(target));
        attentionRoot.SetActive(target is { IsOneFrame: true, IsValueOnly: true });
    }

    public Task Reveal(PopupEquipEnchantResultModel model, CancellationToken stop) =>
        afterRows.Reveal(model.Target.Among(model.After), model.Target, stop);
}
