namespace VEM.Popup;

/// <summary>
/// Notices when the player has closed the last popup in its window, because what was behind the window appears again then. Who has clicked
/// beside the window could see what is there, and means the button that she clicks again.
/// </summary>
public sealed class PopupEnd
{
    bool isCovered;

    /// <summary>Returns whether that has happened since the last call. Call it in each frame.</summary>
    public bool HasCome()
    {
        bool wasCovered = isCovered;
        isCovered = PopupController.GetPopupLength() > 0;
        return wasCovered && !isCovered && GameLoop.Current.Input.LastPress.IsInSeriesOf(PopupController.PressInside);
    }
}
