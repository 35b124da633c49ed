namespace VEM.Title;

public interface IPopupConsentModel : IPopupModel
{
    /// <summary>The window, by its template: the first one asks for consent, the menus' only shows the documents.</summary>
    string TemplateName { get; }
    string[] SeNames { get; }
}

public sealed class PopupConsentModel(PopupLayer layer, int[] buttonIds, string[] seNames, bool autoHide)
    : PopupModel(layer, buttonIds, seNames, autoHide),
        IPopupConsentModel
{
    public string TemplateName { get; set; } = "";

    /// <summary>The terms of use and the privacy policy as the menus show them.</summary>
    public static PopupConsentModel ToReadAgain() =>
        new(PopupLayer.First, [0, 1], [Se.Cancel, Se.Cancel], autoHide: true) { TemplateName = "PopupConsentView_menu" };
}
