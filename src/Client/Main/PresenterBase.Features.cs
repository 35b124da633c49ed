namespace VEM.SceneManagement;

// What every screen offers of the features: the header's buttons, the exchange, the products after the help pages, and the details of
// characters.
public abstract partial class PresenterBase
{
    /// <summary>Lets the player refill stamina. Completes when the last of its popups has closed.</summary>
    /// <param name="itemId">The item that the player has already chosen; 0 for none.</param>
    protected Task PopupStaminaView(int itemId = 0) => new StaminaRefill(this, () => GoToStoneShop(isSimple: true)).Run(itemId);

    Task GoToStoneShop(bool isSimple) => LeaveFor(Presenter.Shop, new ShopPresenterElementModel(ShopType.Purchase), isSimple: isSimple);

    /// <summary>Opens a shop in which the player pays with items. Its back button returns here.</summary>
    /// <param name="productId">The product whose popup opens; -1 for none.</param>
    /// <param name="itemId">An item that the product gives, to find it by that; -1 for none.</param>
    /// <param name="isSimple">Whether to show the small overlay instead of the full one.</param>
    protected Task GoToExchange(int shopId, int productId = -1, int itemId = -1, bool isSimple = true) =>
        LeaveFor(Presenter.Shop, new ShopPresenterElementModel(ShopType.Exchange, shopId, productId, itemId), isSimple: isSimple);

    /// <summary>Shows the products that the server recommends to the player, if there are any.</summary>
    protected Task ShowRecommendPopup(RecommendShopProductListEntity[]? products, CostEntity[] costs, bool homeCall = false) =>
        new Recommendations(this).Show(products, costs, homeCall);

    /// <summary>
    /// Shows the details of any character, owned or not. The root presenter of a scene overrides this if the scene has a sub-screen for
    /// such details.
    /// </summary>
    protected internal virtual Task GotoCharaDetail(int unitId, HistoryModel back) =>
        ChangeScene(new PresenterModel(Presenter.CharaDetail, new CharaDetailRootElementsModel(unitId)), back, isSimple: false);

    /// <summary>
    /// Shows the details of any sister, owned or not. The root presenter of a scene overrides this if the scene has a sub-screen for such
    /// details.
    /// </summary>
    protected internal virtual Task GotoSisterDetailPage(int sisterUnitId, HistoryModel back) =>
        ChangeScene(new PresenterModel(Presenter.SisterDetail, new SisterDetailRootElementsModel(sisterUnitId)), back, isSimple: false);
}
