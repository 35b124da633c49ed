namespace VEM.Title;

/// <summary>Leads to the terms of use and to the privacy policy; its other buttons mean what its caller wants.</summary>
public sealed class PopupConsentPresenter : PopupPresenterBase
{
    public override async Task<Observable<IPopupData>?> Show(int idx, SceneObject parent, bool immediately = false)
    {
        var terms = (IPopupConsentModel)model;
        if (await CreateView<PopupConsentView>($"Prefab/Popup/Title/{terms.TemplateName}", parent) is not { } consent)
            return null;
        consent.Initialize(new PopupData(idx, 0), model.ButtonIds, terms.SeNames);
        consent.UpdateView(model).Forget();
        On(consent.OnClickPrivacy, () => Open(PopupConsentButtonType.Privace), Se.Select);
        On(consent.OnClickServiceTerms, () => Open(PopupConsentButtonType.ServiceTerms), Se.Select);
        return await base.Show(idx, parent, immediately);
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
