namespace VEM.Popup;

/// <summary>The heights of dialogs and short texts.</summary>
public enum PopupSimpleSize
{
    S = 0,
    M = 1,
    L = 2,
    LL = 3,
}
