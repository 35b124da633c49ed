namespace VEM.Popup;

/// <summary>A button of a popup.</summary>
/// <param name="Id">The id that the caller receives as the answer when the button is pressed.</param>
/// <param name="Sound">The name of the sound effect; "" for none.</param>
public readonly record struct PopupButton(int Id, string Sound = "");

/// <summary>The buttons of most popups, in the order in which the popups' templates contain them.</summary>
public static class PopupButtons
{
    public static PopupButton[] Cross => [new(DialogButton.Close, Se.Cancel)];
    public static PopupButton[] CrossAndClose => [.. Cross, new(DialogButton.No, Se.Cancel)];
    public static PopupButton[] CrossNoYes => [.. CrossAndClose, new(DialogButton.Yes, Se.Decide)];
}
