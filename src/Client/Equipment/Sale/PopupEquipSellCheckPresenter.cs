namespace VEM.Equipment;

/// <summary>Shows what is about to be sold, and warns of what the player may want to keep.</summary>
public sealed class PopupEquipSellCheckPresenter()
    : PopupPresenterBase<PopupEquipSellCheckModel, PopupEquipSellCheckView>("Assets/Prefabs/Popup/Equip/PopupEquipSellCheckView.prefab")
{
    protected override Task Setup(PopupEquipSellCheckModel model, PopupEquipSellCheckView view)
    {
        view.Show(model);
        return Task.CompletedTask;
    }
}
