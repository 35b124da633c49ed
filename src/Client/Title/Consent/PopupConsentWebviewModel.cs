namespace VEM.Title;

public enum PopupConsentButtonType
{
    ServiceTerms = 0,
    Privace = 1,
}

public interface IPopupConsentWebviewModel : IPopupModel
{
    string URL { get; }
    string[] SeNames { get; }
    PopupConsentButtonType Type { get; }
    void SetURL(string url);
    void SetType(PopupConsentButtonType type);
}

public sealed class PopupConsentWebviewModel(PopupLayer layer, PopupButton[] buttons, bool autoHide)
    : PopupModel(layer, buttons, autoHide),
        IPopupConsentWebviewModel
{
    public string URL { get; private set; } = "";
    public PopupConsentButtonType Type { get; private set; }

    public void SetURL(string url) => URL = url;

    public void SetType(PopupConsentButtonType type) => Type = type;
}
