namespace VEM.SceneManagement;

public abstract partial class PresenterBase
{
    /// <summary>Shows the products that the server recommends to the player, if there are any.</summary>
    protected async Task ShowRecommendPopup(RecommendShopProductListEntity[]? products, CostEntity[] costs, bool homeCall = false)
    {
        if (products is not { Length: > 0 })
            return;
        await Ask<PopupRecommendPresenter>(new PopupRecommendModel(products, costs) { CallHome = homeCall });
        // Updates the home screen's icon, and the envelope, which must no longer list what was seen.
        await TryFetch<RecommendShopProductListRepository>(ApiName.RecommendShopProductList);
        HeaderController.Refresh();
    }
}
