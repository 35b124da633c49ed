namespace VEM.Shop;

// The player's stones, and the legal notices.
public sealed partial class ShopListPresenter
{
    static PlatformSettings Platform => ClientSettings.Current.Platform;

    async Task OpenStoneDescription() =>
        await Ask<PopupStoneDescriptionPresenter>(
            new PopupStoneDescriptionModel((await Fetch<StoneDetailRepository>(ApiName.StoneDetail)).result)
        );

    Task OpenPayment() =>
        new LegalPages(this).OpenCommercePage(
            GameManager.Instance.GameRating == GameRatingType.general ? Platform.CommercePage : Platform.AdultCommercePage
        );

    Task OpenFundSettlement() => new LegalPages(this).OpenServerPage("資金決済法に基づく表示", ApiName.fundSettlement);
}
