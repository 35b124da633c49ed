/*
 * Handles the header's season pass, vote and recommendation icons. The first two open screens with
 * data from the model, while the recommendations are fetched, shown in a popup and then read again
 * to refresh the icon.
 */
namespace VEM.Home;

// The header's icons that only the home screen has.
public sealed partial class HomePresenter
{
    Task GotoSeasonPass()
    {
        HomeSeasonPassModel pass = model.SeasonPassModel;
        return GoTo(new PresenterModel(Presenter.SeasonPass, new SeasonPassPresenterElementsModel(pass.SeasonPassId, pass.SeasonPassType)));
    }

    async Task OpenVote()
    {
        // Open and Result lead to the vote's screen, Counting only to a message; any other phase
        // does nothing.
        HomePopuplarityIconPhase phase = model.PopuplarityModel.Phase;
        if (phase is HomePopuplarityIconPhase.Open or HomePopuplarityIconPhase.Result)
            await GoTo(new PresenterModel(Presenter.Popuplarity, new PopuplarityElementsModel(phase)));
        else if (phase == HomePopuplarityIconPhase.Counting)
            OpenSimplePopup("集計中です");
    }

    async Task OpenRecomendPopup()
    {
        var products = (await Fetch<RecommendShopProductListRepository>(ApiName.RecommendShopProductList)).result;
        await ShowRecommendPopup(products.recommend_shop_product_list, products.cost_mtrl_list, callHome: true);
        UpdateHomeRecommend();
    }

    /// <summary>Lets the header's icon count down to the end of the product that goes first; a purchase has fetched the list anew.</summary>
    static void UpdateHomeRecommend()
    {
        // Without a stored list the icon stays as it is.
        if (RepositoryClient.Get(ApiName.RecommendShopProductList) is not RecommendShopProductListRepository { result: var products })
            return;
        // MinBy gives null for an empty list, which hides the icon. With 3600 and 60 seconds left,
        // the product with 60 is taken.
        RecommendShopProductListEntity? first = products.recommend_shop_product_list.MinBy(product =>
            Countdown.Seconds(product.limit_time)
        );
        HeaderController.UpdateRecommendIcon(first is not null);
        if (first is not null)
            HeaderController.UpdateRecommendTime(first.limit_time);
    }
}
