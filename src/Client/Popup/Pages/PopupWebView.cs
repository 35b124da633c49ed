namespace VEM.Popup;

public interface IPopupWebViewModel : IPopupModel
{
    string[] SeNames { get; }
    string URL { get; }
    string Title { get; }
}

/// <summary>The model of a popup that shows a page of the server under a title.</summary>
public class PopupWebViewModel(PopupLayer layer, PopupButton[] buttons, bool autoHide = true)
    : PopupModel(layer, buttons, autoHide),
        IPopupWebViewModel
{
    public string URL { get; private set; } = "";
    public string Title { get; private set; } = "";

    public void SetURL(string url) => URL = url;

    public void SetTitle(string title) => Title = title;
}

[FromTemplate]
public sealed class PopupWebViewView : PopupPageView
{
    VEMTextLabel titleText = null!;

    public Task Setup(string title, string url)
    {
        titleText.SetText(title);
        return LoadPage(url, isShow: true);
    }
}

/// <summary>Shows any page of the server. The popup opens while its page loads.</summary>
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
