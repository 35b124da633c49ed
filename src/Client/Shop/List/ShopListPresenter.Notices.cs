namespace VEM.Shop;

// The balance of stones, and what the law wants the player told.
public sealed partial class ShopListPresenter
{
    const string CommerceTitle = "特定商取引法に基づく表示";

    static PlatformSettings Platform => ClientSettings.Current.Platform;

    async Task OpenStoneDescription() =>
        await Ask<PopupStoneDescriptionPresenter>(
            new PopupStoneDescriptionModel((await Fetch<StoneDetailRepository>(ApiName.StoneDetail)).result)
        );

    Task OpenLaw() => OpenCommercePage(Platform.LawPage);

    Task OpenPayment() =>
        OpenCommercePage(GameManager.Instance.GameRating == GameRatingType.general ? Platform.CommercePage : Platform.AdultCommercePage);

    /// <summary>Where the settings name no page for the browser, the game server's own is shown in the game.</summary>
    Task OpenCommercePage(string address) =>
        Application.OpenPage(address) ? Task.CompletedTask : OpenServerPage(CommerceTitle, ApiName.specifiedCommercial);

    Task OpenFundSettlement() => OpenServerPage("資金決済法に基づく表示", ApiName.fundSettlement);

    Task OpenServerPage(string title, ApiName page)
    {
        var popup = new PopupWebViewModel(PopupController.TopLayer, [DialogButton.Close, DialogButton.No], [Se.Cancel, Se.Cancel]);
        popup.SetTitle(title);
        popup.SetURL(HttpClient.GetApiURL(page));
        return Ask<PopupWebViewPresenter>(popup);
    }
}
