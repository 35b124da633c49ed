namespace VEM.Equipment;

/// <summary>Asks by what a character is to be dressed automatically.</summary>
public sealed class PopupCharaDetailAutoEquipPresenter()
    : PopupPresenterBase<PopupCharaDetailAutoEquipModel, PopupCharaAutoEquipView>(
        "Assets/Prefabs/Popup/Equip/Wearing/PopupCharaAutoEquip.prefab"
    )
{
    protected override Task Setup(PopupCharaDetailAutoEquipModel model, PopupCharaAutoEquipView view)
    {
        view.UpdateSelect(model.Priority);
        On(view.OnClickPriority, Choose, Se.Select);
        return Task.CompletedTask;

        void Choose(eCharaAutoPriority priority)
        {
            model.Press(priority);
            view.UpdateSelect(model.Priority);
        }
    }
}
