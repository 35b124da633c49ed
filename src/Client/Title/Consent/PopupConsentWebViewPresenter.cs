namespace VEM.Title;

public sealed class PopupConsentWebViewPresenter : PopupPresenterBase
{
    public override async Task<Observable<IPopupData>?> Show(int idx, SceneObject parent, bool immediately = false)
    {
        if (await CreateView<PopupConsentWebview>("Prefab/Popup/Title/PopupConsentWebView", parent) is not { } page)
            return null;
        var document = (IPopupConsentWebviewModel)model;
        page.Initialize(new PopupData(idx, 0), model.ButtonIds, document.SeNames);
        page.UpdateView(model).Forget();
        await page.Setup(TitleOf(document.Type), document.URL);
        return disposed ? null : await base.Show(idx, parent, immediately);
    }

    static string TitleOf(PopupConsentButtonType type) =>
        type switch
        {
            PopupConsentButtonType.ServiceTerms => "利用規約",
            PopupConsentButtonType.Privace => "プライバシーポリシー",
            _ => "",
        };
}
