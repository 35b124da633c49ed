namespace VEM.Equipment;

public sealed class PopupEquipListDetailModel(UnitModel unit)
    : PopupModel(
        PopupLayer.First,
        [(int)PopupEquipDetailButtons.Close, (int)PopupEquipDetailButtons.CloseBtn],
        [Se.Cancel, Se.Cancel],
        autoHide: true
    )
{
    public UnitModel UnitModel => unit;
}
