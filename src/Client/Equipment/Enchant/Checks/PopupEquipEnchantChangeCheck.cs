namespace VEM.Equipment;

/// <summary>Asks before a draw is adopted.</summary>
public sealed class PopupEquipEnchantChangeCheckPresenter()
    : PopupPresenterBase<PopupEquipEnchantChangeCheckModel, PopupEquipEnchantChangeCheckView>(
        "Assets/Prefabs/Popup/Equip/Strengthen/PopupEquipEnchantChangeCheck.prefab"
    )
{
    protected override Task Setup(PopupEquipEnchantChangeCheckModel model, PopupEquipEnchantChangeCheckView view)
    {
        view.Show(model);
        return Task.CompletedTask;
    }
}
