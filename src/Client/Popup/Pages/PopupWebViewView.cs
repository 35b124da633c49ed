namespace VEM.Popup;

public sealed class PopupWebViewView : PopupPageView
{
    [FromTemplate]
    VEMTextLabel titleText = null!;

    public Task Setup(string title, string url)
    {
        titleText.SetText(title);
        return LoadPage(url, isShow: true);
    }
}
