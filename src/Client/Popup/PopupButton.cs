namespace VEM.Popup;

/// <summary>One of the buttons that a popup's template lists.</summary>
/// <param name="Id">What the popup answers when it is pressed.</param>
/// <param name="Sound">Empty for a silent button.</param>
public readonly record struct PopupButton(int Id, string Sound = "");

/// <summary>The buttons of most popups, in the order of their templates. All but a yes close the popup.</summary>
public static class PopupButtons
{
    public static PopupButton[] Cross => [new(DialogButton.Close, Se.Cancel)];
    public static PopupButton[] CrossAndClose => [.. Cross, new(DialogButton.No, Se.Cancel)];
    public static PopupButton[] CrossNoYes => [.. CrossAndClose, new(DialogButton.Yes, Se.Decide)];
}
