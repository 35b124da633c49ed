namespace VEM.Equipment;

/// <summary>Offers a draw that was neither adopted nor discarded.</summary>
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
