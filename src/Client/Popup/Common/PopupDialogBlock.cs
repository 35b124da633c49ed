namespace VEM.Popup;

public interface IPopupDialogBlockModel : IPopupDialogModel
{
    /// <summary>Runs at the first touch of the dialog's panel.</summary>
    Action? OnClickBlock { get; }
}

/// <summary>A dialog with a panel that can be touched once.</summary>
public sealed class PopupDialogBlockModel : PopupDialogModel, IPopupDialogBlockModel
{
    public PopupDialogBlockModel(PopupLayer layer, TextType[] buttonTexts, string title, string body, PopupButton[] buttons, bool autoHide)
        : base(layer, buttonTexts, title, body, buttons, autoHide) { }

    public PopupDialogBlockModel(PopupLayer layer, string[] buttonTextsStr, string title, string body, PopupButton[] buttons, bool autoHide)
        : base(layer, buttonTextsStr, title, body, buttons, autoHide) { }

    public Action? OnClickBlock { get; private set; }

    public void SetBlockAction(Action? action) => OnClickBlock = action;
}
