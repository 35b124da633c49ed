namespace VEM.Title;

public interface IPopupConsentModel : IPopupModel
{
    /// <summary>
    /// The name of the window's template: there is one that asks for consent, and one for menus that only shows the documents.
    /// </summary>
    string TemplateName { get; }
    string[] SeNames { get; }
}

public sealed class PopupConsentModel(PopupLayer layer, PopupButton[] buttons, bool autoHide)
    : PopupModel(layer, buttons, autoHide),
        IPopupConsentModel
{
    public string TemplateName { get; set; } = "";

    /// <summary>Creates the popup for menus, where the player can read the terms of use and the privacy policy again.</summary>
    public static PopupConsentModel ToReadAgain() =>
        new(PopupLayer.First, PopupButtons.CrossAndClose, autoHide: true) { TemplateName = "PopupConsentView_menu" };
}

[FromTemplate]
public sealed class PopupConsentView : PopupViewBase
{
    ButtonWrapper serviceTeramsBtn = null!;
    ButtonWrapper privacyBtn = null!;

    public Observable<Unit> OnClickServiceTerms => serviceTeramsBtn.OnClick.TakeUntil(Gone);
    public Observable<Unit> OnClickPrivacy => privacyBtn.OnClick.TakeUntil(Gone);

    public override void Initialize(IPopupData popupData, int[] buttonIds, string[]? buttonSeNames)
    {
        base.Initialize(popupData, buttonIds, buttonSeNames);
        serviceTeramsBtn.Initialize();
        privacyBtn.Initialize();
    }
}

/// <summary>
/// Lets the player open the terms of use and the privacy policy. The other buttons close the popup, and the caller decides what they mean.
/// </summary>
public sealed class PopupConsentPresenter : PopupPresenterBase
{
    protected override async Task<bool> Build(int idx, SceneObject parent)
    {
        var terms = (IPopupConsentModel)model;
        if (await CreateView<PopupConsentView>($"Prefab/Popup/Title/{terms.TemplateName}", parent) is not { } consent)
            return false;
        consent.Initialize(new PopupData(idx, 0), model.ButtonIds, terms.SeNames);
        consent.UpdateView(model).Forget();
        On(consent.OnClickPrivacy, () => Open(PopupConsentButtonType.Privace), Se.Select);
        On(consent.OnClickServiceTerms, () => Open(PopupConsentButtonType.ServiceTerms), Se.Select);
        return true;
    }

    Task Open(PopupConsentButtonType type)
    {
        var document = new PopupConsentWebviewModel(PopupLayer.First, PopupButtons.CrossAndClose, autoHide: true);
        document.SetType(type);
        document.SetURL(HttpClient.GetApiURL(AddressOf(type)));
        return Ask<PopupConsentWebViewPresenter>(document);
    }

    static ApiName AddressOf(PopupConsentButtonType type) =>
        type switch
        {
            PopupConsentButtonType.ServiceTerms => ApiName.TitleTermsOfService,
            PopupConsentButtonType.Privace => ApiName.TitlePrivacyPolicy,
            _ => ApiName.WebViewPath,
        };
}
