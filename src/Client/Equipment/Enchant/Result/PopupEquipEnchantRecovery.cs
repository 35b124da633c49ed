namespace VEM.Equipment;

[FromTemplate]
public sealed class PopupEquipEnchantRecoveryView : PopupViewBase
{
    EnchantRowsView beforeRows = null!;
    EnchantRowsView afterRows = null!;

    public void Show(PopupEquipEnchantRecoveryModel model)
    {
        EnchantTarget target = model.Target;
        beforeRows.Show(target.Among(model.Before), target);
        afterRows.Show(target.Among(model.After), target);
    }
}

/// <summary>Offers new enchantments that were drawn earlier, and neither adopted nor discarded.</summary>
public sealed class PopupEquipEnchantRecoveryPresenter()
    : PopupPresenterBase<PopupEquipEnchantRecoveryModel, PopupEquipEnchantRecoveryView>(
        "Assets/Prefabs/Popup/Equip/Strengthen/PopupEquipEnchantRecovery.prefab"
    )
{
    protected override Task Setup(PopupEquipEnchantRecoveryModel model, PopupEquipEnchantRecoveryView view)
    {
        view.Show(model);
        return Task.CompletedTask;
    }
}
