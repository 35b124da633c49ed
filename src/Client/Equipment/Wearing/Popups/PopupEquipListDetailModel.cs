namespace VEM.Equipment;

public sealed class PopupEquipListDetailModel(UnitModel unit)
    : PopupModel(
        PopupLayer.First,
        [new((int)PopupEquipDetailButtons.Close, Se.Cancel), new((int)PopupEquipDetailButtons.CloseBtn, Se.Cancel)],
        autoHide: true
    )
{
    public UnitModel UnitModel => unit;
}
