namespace VEM.SceneManagement;

// The methods with which other screens open the shop.
public abstract partial class PresenterBase
{
    /// <summary>
    /// Opens the shop on a tab, at a product, or at the product that gives an item. The shop's back button returns to this screen.
    /// </summary>
    /// <param name="back">The history entry, if it differs from <see cref="CreateHeaderHistoryModel"/>.</param>
    protected internal Task GoToShop(ShopPresenterElementModel place, HistoryModel? back = null) =>
        ChangeScene(new PresenterModel(Presenter.Shop, place), back ?? CreateHeaderHistoryModel());

    Task GoToStoneShop(bool isSimple) => LeaveFor(Presenter.Shop, new ShopPresenterElementModel(ShopType.Purchase), isSimple: isSimple);
}
