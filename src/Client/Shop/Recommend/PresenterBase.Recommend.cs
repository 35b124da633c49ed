namespace VEM.SceneManagement;

public abstract partial class PresenterBase
{
    /// <summary>Shows the products that the server recommends to the player, if there are any.</summary>
    protected async Task ShowRecommendPopup(RecommendShopProductListEntity[]? products, CostEntity[] costs, bool homeCall = false)
    {
        if (products is not { Length: > 0 })
            return;
        await Ask<PopupRecommendPresenter>(new PopupRecommendModel(products, costs) { CallHome = homeCall });
        // Fetch the list again: this updates the icon on the home screen, and removes the products that the player has seen.
        await TryFetch<RecommendShopProductListRepository>(ApiName.RecommendShopProductList);
        HeaderController.Refresh();
    }
}
