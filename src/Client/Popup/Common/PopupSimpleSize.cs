namespace VEM.Popup;

/// <summary>How high the window of a dialog or of a short text is.</summary>
public enum PopupSimpleSize
{
    S = 0,
    M = 1,
    L = 2,
    LL = 3,
}
