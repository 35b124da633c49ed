namespace VEM.Equipment;

public enum PopupWearingButtons
{
    Close1 = 0,
    Close2 = 1,
    Accept = 2,
}

/// <summary>A question before a character is dressed.</summary>
public abstract class PopupWearingQuestionModel()
    : PopupModel(
        PopupLayer.First,
        [(int)PopupWearingButtons.Close1, (int)PopupWearingButtons.Close2, (int)PopupWearingButtons.Accept],
        [Se.Cancel, Se.Cancel, Se.Decide],
        autoHide: true
    );
