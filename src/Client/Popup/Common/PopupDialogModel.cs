namespace VEM.Popup;

public interface IPopupDialogModel : IPopupModel
{
    string Title { get; }
    string Body { get; }

    /// <summary>The labels of the buttons after the close button, as fixed texts; <see cref="ButtonTextsStr"/> goes before them.</summary>
    TextType[]? ButtonTexts { get; }
    string[]? ButtonTextsStr { get; }

    /// <summary>The sound of each button, by position; none for silent buttons.</summary>
    string[]? ButtonSeNames { get; }
}

/// <summary>A message with a title, a close button and up to two labelled buttons.</summary>
public class PopupDialogModel : IPopupDialogModel
{
    /// <param name="buttonIds">What the buttons answer: the close button first.</param>
    public PopupDialogModel(
        PopupLayer layer,
        TextType[] buttonTexts,
        string title,
        string body,
        int[] buttonIds,
        bool autoHide,
        string[]? seNames = null
    )
        : this(layer, title, body, buttonIds, autoHide, seNames) => ButtonTexts = buttonTexts;

    public PopupDialogModel(
        PopupLayer layer,
        string[] buttonTextsStr,
        string title,
        string body,
        int[] buttonIds,
        bool autoHide,
        string[]? seNames = null
    )
        : this(layer, title, body, buttonIds, autoHide, seNames) => ButtonTextsStr = buttonTextsStr;

    PopupDialogModel(PopupLayer layer, string title, string body, int[] buttonIds, bool autoHide, string[]? seNames) =>
        (Layer, Title, Body, ButtonIds, AutoHide, ButtonSeNames) = (layer, title, body, buttonIds, autoHide, seNames);

    public PopupLayer Layer { get; }
    public TextType[]? ButtonTexts { get; }
    public string[]? ButtonTextsStr { get; }
    public bool AutoHide { get; }
    public int[] ButtonIds { get; }
    public string Title { get; }
    public string Body { get; }
    public string[]? ButtonSeNames { get; }

    /// <summary>How high the window is, where the dialog has several heights.</summary>
    public PopupSimpleSize SizeType { get; private set; } = PopupSimpleSize.L;
    public bool IsHelpButton { get; private set; }

    /// <summary>The golden button is the first one, for a question whose yes a player would regret.</summary>
    public bool AdvisesNo { get; set; }

    public void SetSize(PopupSimpleSize size) => SizeType = size;

    public void SetIsHelp(bool flag) => IsHelpButton = flag;

    public virtual void Dispose() => GC.SuppressFinalize(this);
}
