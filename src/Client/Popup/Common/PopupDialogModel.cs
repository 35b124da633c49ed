namespace VEM.Popup;

public interface IPopupDialogModel : IPopupModel
{
    string Title { get; }
    string Body { get; }

    /// <summary>
    /// The labels of the buttons after the close button, as fixed texts. If <see cref="ButtonTextsStr"/> is set, it is used instead.
    /// </summary>
    TextType[]? ButtonTexts { get; }
    string[]? ButtonTextsStr { get; }

    /// <summary>The sound of each button, by position.</summary>
    string[] ButtonSeNames { get; }
}

/// <summary>A message with a title, a close button and labelled buttons.</summary>
public class PopupDialogModel : PopupModel, IPopupDialogModel
{
    /// <param name="buttonTexts">The labels of the buttons after the close button.</param>
    public PopupDialogModel(PopupLayer layer, TextType[] buttonTexts, string title, string body, PopupButton[] buttons, bool autoHide)
        : this(layer, title, body, buttons, autoHide) => ButtonTexts = buttonTexts;

    /// <inheritdoc cref="PopupDialogModel(PopupLayer, TextType[], string, string, PopupButton[], bool)"/>
    public PopupDialogModel(PopupLayer layer, string[] buttonTextsStr, string title, string body, PopupButton[] buttons, bool autoHide)
        : this(layer, title, body, buttons, autoHide) => ButtonTextsStr = buttonTextsStr;

    PopupDialogModel(PopupLayer layer, string title, string body, PopupButton[] buttons, bool autoHide)
        : base(layer, buttons, autoHide) => (Title, Body) = (title, body);

    public TextType[]? ButtonTexts { get; }
    public string[]? ButtonTextsStr { get; }
    public string Title { get; }
    public string Body { get; }
    public string[] ButtonSeNames => SeNames;

    /// <summary>Whether the dialog is a question that opens by itself. It can't be closed unread then.</summary>
    public bool OpensByItself { get; set; }

    /// <summary>A dialog with a single button is a notice.</summary>
    public override bool IsShownOnce => OpensByItself || (!IsAskedFor && (ButtonTextsStr?.Length ?? ButtonTexts?.Length) == 1);

    /// <summary>The height of the window, for dialogs that have several heights.</summary>
    public PopupSimpleSize SizeType { get; private set; } = PopupSimpleSize.L;
    public bool IsHelpButton { get; private set; }

    /// <summary>
    /// Whether to highlight the button for "no" instead of the one for "yes". For questions where players could regret a "yes".
    /// </summary>
    public bool AdvisesNo { get; set; }

    public void SetSize(PopupSimpleSize size) => SizeType = size;

    public void SetIsHelp(bool flag) => IsHelpButton = flag;
}
