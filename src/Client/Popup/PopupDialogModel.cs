namespace VEM.Popup;

public class PopupDialogModel(
    PopupLayer layer,
    TextType[] buttonTexts,
    string title,
    string body,
    int[] buttonIds,
    bool autoHide,
    string[]? seNames
) : IPopupModel
{
    public PopupLayer Layer => layer;
    public TextType[] ButtonTexts => buttonTexts;
    public int[] ButtonIds => buttonIds;
    public bool AutoHide => autoHide;
    public string Title => title;
    public string Body => body;
    public string[]? ButtonSeNames => seNames;

    public void Dispose() => GC.SuppressFinalize(this);
}
