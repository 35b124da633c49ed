namespace VEM.Shop;

/// <summary>The products that the server recommends to the player.</summary>
public sealed class Recommendations(ActionPresenter owner) : ActionPart(owner)
{
    /// <summary>Shows the products, if there are any.</summary>
    /// <param name="homeCall">Whether the player has asked for them on the home screen.</param>
    public async Task Show(RecommendShopProductListEntity[]? products, CostEntity[] costs, bool homeCall)
    {
        if (products is not { Length: > 0 })
            return;
        await Ask<PopupRecommendPresenter>(new PopupRecommendModel(products, costs) { CallHome = homeCall });
        // Fetch the list again: this updates the icon on the home screen, and removes the products that the player has seen.
        await TryFetch<RecommendShopProductListRepository>(ApiName.RecommendShopProductList);
        HeaderController.Refresh();
    }
}
