namespace VEM.Popup;

/// <summary>
/// Notices when the player has closed the last popup without a look at what was behind it: in its window, or with clicks that have gone on
/// since before it opened. Who has only then clicked beside the window could see what is there, and means the button that she clicks again.
/// </summary>
public sealed class PopupEnd
{
    bool isCovered;

    /// <summary>The last press before the first popup opened; null until then.</summary>
    PointerPress? before;

    /// <summary>Returns whether that has happened since the last call. Call it in each frame.</summary>
    public bool HasCome()
    {
        bool wasCovered = isCovered;
        isCovered = PopupController.GetPopupLength() > 0;
        PointerPress last = GameLoop.Current.Input.LastPress;
        if (isCovered && !wasCovered)
            before = last;
        return wasCovered && !isCovered && (last.IsInSeriesOf(PopupController.PressInside) || last.IsInSeriesOf(before));
    }
}
