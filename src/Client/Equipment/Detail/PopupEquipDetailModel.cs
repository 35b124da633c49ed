namespace VEM.Equipment;

public enum PopupEquipDetailButtons
{
    Close = 0,
    CloseBtn = 1,
}

/// <summary>A kind of piece that the player wants to know more about; it need not be owned.</summary>
public sealed class PopupEquipDetailModel(int equipId)
    : PopupModel(
        PopupController.TopLayer,
        [new((int)PopupEquipDetailButtons.Close, Se.Cancel), new((int)PopupEquipDetailButtons.CloseBtn, Se.Cancel)],
        autoHide: true
    )
{
    public int EquipId => equipId;
}
