namespace VEM.Title;

public sealed class PopupConsentWebViewPresenter()
    : PopupPresenterBase<PopupConsentWebviewModel, PopupConsentWebview>("Prefab/Popup/Title/PopupConsentWebView")
{
    protected override async Task Setup(PopupConsentWebviewModel document, PopupConsentWebview page)
    {
        await page.UpdateView(document);
        await page.Setup(TitleOf(document.Type), document.URL);
    }

    static string TitleOf(PopupConsentButtonType type) =>
        type switch
        {
            PopupConsentButtonType.ServiceTerms => "利用規約",
            PopupConsentButtonType.Privace => "プライバシーポリシー",
            _ => "",
        };
}
