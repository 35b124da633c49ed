namespace VEM.Equipment;

/// <summary>The answers of the sale's popups.</summary>
public enum PopupEquipSellButtons
{
    Close = 0,
    Accept = 1,
    CloseBtn = 2,
}

/// <summary>A popup of the sale that the player accepts or cancels.</summary>
public abstract class PopupEquipSellQuestionModel()
    : PopupModel(
        PopupLayer.First,
        [(int)PopupEquipSellButtons.CloseBtn, (int)PopupEquipSellButtons.Accept, (int)PopupEquipSellButtons.Close],
        [Se.Cancel, Se.Decide, Se.Cancel],
        autoHide: true
    );
