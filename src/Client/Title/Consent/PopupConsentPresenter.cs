namespace VEM.Title;

/// <summary>Leads to the terms of use and to the privacy policy; its other buttons mean what its caller wants.</summary>
public sealed class PopupConsentPresenter : PopupPresenterBase
{
    readonly CompositeDisposable disposer = new(10);
    PopupConsentView consent = null!;

    public override async Task<Observable<IPopupData>?> Show(int idx, SceneObject parent, bool immediately = false)
    {
        var terms = (IPopupConsentModel)model;
        if (await CreateView<PopupConsentView>($"Prefab/Popup/Title/{terms.TemplateName}", parent) is not { } built)
            return null;
        consent = built;
        consent.Initialize(new PopupData(idx, 0), model.ButtonIds, terms.SeNames);
        consent.UpdateView(model).Forget();
        Subscribe();
        return await base.Show(idx, parent, immediately);
    }

    void Subscribe()
    {
        disposer.Clear();
        consent.OnClickPrivacy.Subscribe(_ => Open(PopupConsentButtonType.Privace).Forget()).AddTo(disposer);
        consent.OnClickServiceTerms.Subscribe(_ => Open(PopupConsentButtonType.ServiceTerms).Forget()).AddTo(disposer);
    }

    /// <summary>Opens one document; until it is closed, no other one opens.</summary>
    async Task Open(PopupConsentButtonType type)
    {
        disposer.Clear();
        GameUtility.PlaySe("SE_2003");
        var document = new PopupConsentWebviewModel(PopupLayer.First, [0, 1], ["SE_2004", "SE_2004"], true);
        document.SetType(type);
        document.SetURL(HttpClient.GetApiURL(AddressOf(type)));
        Observable<IPopupData> answer = await PopupController.Show<PopupConsentWebViewPresenter>(document);
        answer.TakeUntil(consent.Gone).Subscribe(_ => Subscribe());
    }

    static ApiName AddressOf(PopupConsentButtonType type) =>
        type switch
        {
            PopupConsentButtonType.ServiceTerms => ApiName.TitleTermsOfService,
            PopupConsentButtonType.Privace => ApiName.TitlePrivacyPolicy,
            _ => ApiName.WebViewPath,
        };

    public override void Dispose()
    {
        disposer.Dispose();
        base.Dispose();
    }
}
