namespace VEM.Title;

public interface IPopupConsentModel : IPopupModel
{
    /// <summary>The window, by its template: the first one asks for consent, the menus' only shows the documents.</summary>
    string TemplateName { get; }
    string[] SeNames { get; }
}

public sealed class PopupConsentModel(PopupLayer layer, PopupButton[] buttons, bool autoHide)
    : PopupModel(layer, buttons, autoHide),
        IPopupConsentModel
{
    public string TemplateName { get; set; } = "";

    /// <summary>The terms of use and the privacy policy as the menus show them.</summary>
    public static PopupConsentModel ToReadAgain() =>
        new(PopupLayer.First, PopupButtons.CrossAndClose, autoHide: true) { TemplateName = "PopupConsentView_menu" };
}
