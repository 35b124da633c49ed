namespace VEM.Equipment;

/// <summary>Asks whether pieces are to be taken from those who wear them.</summary>
public sealed class PopupCharaDetailReplaceEquipPresenter()
    : PopupPresenterBase<PopupCharaDetailReplaceEquipModel, PopupCharaReplaceEquipView>(
        "Assets/Prefabs/Popup/Equip/Wearing/PopupCharaEquipReplaceCheck.prefab"
    )
{
    protected override Task Setup(PopupCharaDetailReplaceEquipModel model, PopupCharaReplaceEquipView view)
    {
        view.UpdateText(model.EquipList);
        return Task.CompletedTask;
    }
}
