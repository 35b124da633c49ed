namespace VEM.Popup;

public sealed class PopupInformationView : PopupPageView
{
    /// <summary>Loads the notices while they are hidden. They appear when the popup is open.</summary>
    public async Task Setup()
    {
        // The token tells the server whose notices to show. The address must only be used for this page.
        string token = Uri.EscapeDataString(GameManager.Instance.GameToken ?? "");
        await LoadPage($"{HttpClient.GetApiURL(ApiName.WebViewPath)}?game_token={token}", isShow: false);
        OpenedCallBack = ShowPage;
    }
}
