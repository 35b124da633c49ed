namespace VEM.Title;

public enum PopupSerialcodeButtons
{
    Close = 0,
    CloseBtn = 1,

    /// <summary>No button: the server could not be asked.</summary>
    Failed = 2,
}

public sealed class PopupSerialcodeModel(PopupLayer layer, PopupButton[] buttons, bool autoHide) : PopupModel(layer, buttons, autoHide);
