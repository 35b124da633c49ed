/*
 * Loads the help page from the API's address for it.
 */
namespace VEM.Popup;

public sealed class PopupHelpView : PopupPageView
{
    public Task Setup() => LoadPage(HttpClient.GetApiURL(ApiName.HelpViewPath), isShow: true);
}
