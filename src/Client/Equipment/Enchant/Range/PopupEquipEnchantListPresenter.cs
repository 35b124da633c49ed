namespace VEM.Equipment;

/// <summary>Lists what a draw can put into a frame, and between which values.</summary>
public sealed class PopupEquipEnchantListPresenter()
    : PopupPresenterBase<PopupEquipEnchantListModel, PopupEquipEnchantListView>(
        "Assets/Prefabs/Popup/Equip/Strengthen/PopupEquipEnchantList.prefab"
    )
{
    protected override Task Setup(PopupEquipEnchantListModel model, PopupEquipEnchantListView view)
    {
        view.Show(model);
        return Task.CompletedTask;
    }
}
