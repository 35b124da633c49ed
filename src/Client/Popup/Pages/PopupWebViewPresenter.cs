namespace VEM.Popup;

/// <summary>Any page of the server. The popup opens while its page loads.</summary>
public class PopupWebViewPresenter(string layout) : PopupPresenterBase<PopupWebViewModel, PopupWebViewView>(layout)
{
    public PopupWebViewPresenter()
        : this("Assets/Prefabs/Popup/Common/PopupWebView.prefab") { }

    protected override Task Setup(PopupWebViewModel model, PopupWebViewView page)
    {
        page.Setup(model.Title, model.URL).Forget();
        return page.UpdateView(model);
    }
}
