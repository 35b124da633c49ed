namespace VEM.SceneManagement;

// The ways into the shop.
public abstract partial class PresenterBase
{
    /// <summary>Leaves for a list of the shop, and there for a tab, a product or an item's product. Its back button returns.</summary>
    /// <param name="back">The way back, where it is not the one that the header's buttons leave.</param>
    protected internal Task GoToShop(ShopPresenterElementModel place, HistoryModel? back = null) =>
        ChangeScene(new PresenterModel(Presenter.Shop, place), back ?? CreateHeaderHistoryModel());

    Task GoToStoneShop(bool isSimple) =>
        ChangeScene(
            new PresenterModel(Presenter.Shop, new ShopPresenterElementModel(ShopType.Purchase)),
            CreateHeaderHistoryModel(),
            isSimple
        );
}
