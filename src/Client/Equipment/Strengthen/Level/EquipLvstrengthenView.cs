namespace VEM.Equipment;

[FromTemplate]
public sealed class EquipLvstrengthenView : Component
{
    List<MaterialRowView> items = [];
    ButtonWrapper resetButton = null!;
    ButtonWrapper autoButton = null!;

    [FromTemplate]
    public EquipCoinCostView Cost { get; private set; } = null!;

    public Observable<Unit> OnClickReset => resetButton.OnClick;
    public Observable<Unit> OnClickAuto => autoButton.OnClick;
    public Observable<int> OnClickItemIcon => items.Select((row, index) => row.OnClickIcon.Select(_ => index)).Merge();

    public Observable<(int Index, StrengthenItemViewButtonType Button)> OnClickItemBtn =>
        items.Select((row, index) => row.OnClickBtn.Select(button => (index, button))).Merge();

    public void Show(ExpPreview exp)
    {
        foreach (var (index, row) in items.Index())
            row.Object.SetActive(index < exp.Materials.Count);
        foreach (var (row, ore) in items.Zip(exp.Materials))
            row.Show(ore);
    }

    public void ShowChoice(ExpPreview exp)
    {
        foreach (var (row, ore) in items.Zip(exp.Materials))
            row.ShowChoice(ore, canAdd: exp.CanUseCount(ore) > 0);
        autoButton.UpdateInteractable(exp.OffersChoice);
        resetButton.UpdateInteractable(exp.PlusExp > 0);
    }
}
