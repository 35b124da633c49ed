namespace VEM.Equipment;

public sealed class PopupEquipEnchantRecoveryView : PopupViewBase
{
    [FromTemplate]
    EnchantRowsView beforeRows = null!;

    [FromTemplate]
    EnchantRowsView afterRows = null!;

    public void Show(PopupEquipEnchantRecoveryModel model)
    {
        EnchantTarget target = model.Target;
        beforeRows.Show(target.Among(model.Before), target);
        afterRows.Show(target.Among(model.After), target);
    }
}
