namespace VEM.Equipment;

/// <summary>Shows the frames that an awakening or the first resonance has opened.</summary>
public sealed class PopupEquipEnchantReleasePresenter()
    : PopupPresenterBase<PopupEquipEnchantReleaseModel, PopupEquipEnchantReleaseView>(
        "Assets/Prefabs/Popup/Equip/Strengthen/PopupEquipEnchantRelease.prefab"
    )
{
    protected override Task Setup(PopupEquipEnchantReleaseModel model, PopupEquipEnchantReleaseView view)
    {
        view.Show(model);
        return Task.CompletedTask;
    }
}
