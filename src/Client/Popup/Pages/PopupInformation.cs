namespace VEM.Popup;

public interface IPopupInformationModel : IPopupModel
{
    string[] SeNames { get; }
}

public sealed class PopupInformationModel(PopupLayer layer, PopupButton[] buttons, bool autoHide)
    : PopupModel(layer, buttons, autoHide),
        IPopupInformationModel
{
    public override bool IsShownOnce => !IsAskedFor;
}

public sealed class PopupInformationView : PopupPageView
{
    /// <summary>Loads the notices while they are hidden. They appear when the popup is open.</summary>
    public async Task Setup()
    {
        // The address contains the player's token, by which the server knows whose notices to show. The token is secret, so don't log the
        // address.
        string token = Uri.EscapeDataString(GameManager.Instance.GameToken ?? "");
        await LoadPage($"{HttpClient.GetApiURL(ApiName.WebViewPath)}?game_token={token}", isShow: false);
        OpenedCallBack = ShowPage;
    }
}

/// <summary>The player's notices. The popup opens when its page has loaded.</summary>
public sealed class PopupInformationPresenter()
    : PopupPresenterBase<PopupInformationModel, PopupInformationView>("Prefab/Popup/Common/PopupInformationView")
{
    protected override async Task Setup(PopupInformationModel model, PopupInformationView news)
    {
        await news.UpdateView(model);
        await news.Setup();
    }
}
