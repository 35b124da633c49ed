namespace VEM.Equipment;

/// <summary>Shows what a limit break or a resonance is about to use up.</summary>
public sealed class PopupEquipMaterialCheckPresenter()
    : PopupPresenterBase<PopupEquipMaterialCheckModel, PopupEquipMaterialCheckView>(
        "Assets/Prefabs/Popup/Equip/Strengthen/PopupEquipMaterialCheck.prefab"
    )
{
    protected override Task Setup(PopupEquipMaterialCheckModel model, PopupEquipMaterialCheckView view)
    {
        view.Show(model);
        return Task.CompletedTask;
    }
}
