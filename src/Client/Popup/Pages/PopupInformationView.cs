namespace VEM.Popup;

public sealed class PopupInformationView : PopupPageView
{
    /// <summary>Loads the notices out of sight; they show when the popup stands open.</summary>
    public async Task Setup()
    {
        // The server tells by the token whose notices it shows. The address must go nowhere but to this page.
        string token = Uri.EscapeDataString(GameManager.Instance.GameToken ?? "");
        await LoadPage($"{HttpClient.GetApiURL(ApiName.WebViewPath)}?game_token={token}", isShow: false);
        OpenedCallBack = ShowPage;
    }
}
