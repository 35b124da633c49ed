namespace VEM.Shop;

/// <summary>Shows the recommended products on pages, and tells the server once about each product that the player has seen.</summary>
public sealed class PopupRecommendPresenter()
    : PopupPresenterBase<PopupRecommendModel, PopupRecommendView>("Assets/Prefabs/Popup/Recommend/PopupRecommendNewRoot.prefab")
{
    readonly HashSet<int> productIds = [];

    protected override async Task Setup(PopupRecommendModel model, PopupRecommendView view)
    {
        await view.UpdateView(model);
        HeaderController.UpdateRecommendTime(model.FirstLimitTime);
        On(view.OnClickArrow, Turn, Se.Select);
        On(view.OnClickItemIcon, position => OpenRewardDetail(model.Rewards[position].Reward), Se.Select);
        Confirm(model);

        Task Turn(int step)
        {
            model.UpdatePage(step);
            view.UpdatePage(model);
            Confirm(model);
            return Task.CompletedTask;
        }
    }

    void Confirm(PopupRecommendModel offers)
    {
        if (offers.CallHome || !productIds.Add(offers.Current.product_id))
            return;
        var request = new RecommendConfirmedRequestEntity { shop_id = offers.Current.shop_id, product_id = offers.Current.product_id };
        NotifyServer(ApiName.RecommendConfirmed, request).Forget();
    }
}
