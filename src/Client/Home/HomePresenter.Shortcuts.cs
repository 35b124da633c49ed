namespace VEM.Home;

// The header's icons that only the home screen has.
public sealed partial class HomePresenter
{
    void SubscribeOnClickBeginnerMissionBtn() =>
        On(HeaderController.OnClickBeginnerMissionBtn, () => GotoSpecialMission(SpecialMissionType.Beginner));

    void SubscribeOnClickRecomendBtn() => On(HeaderController.OnClickRecomendBtn, OpenRecomendPopup);

    void SubscriveOnClickPopuplarityBtn() => On(HeaderController.OnClickPopuplarityBtn, OpenVote);

    void SubscribeOnClickSeasonPass() => On(HeaderController.OnClickSeasonPassBtn, () =>
        {
            HomeSeasonPassModel pass = model.SeasonPassModel;
            return Leave(
                new PresenterModel(Presenter.SeasonPass, new SeasonPassPresenterElementsModel(pass.SeasonPassId, pass.SeasonPassType)),
                null
            );
        });

    void On(Observable<Unit> clicks, Func<Task> open) =>
        clicks
            .Subscribe(_ =>
            {
                PlaySe("SE_2003");
                disposer.Clear();
                open().Forget();
            })
            .AddTo(disposer);

    async Task OpenVote()
    {
        HomePopuplarityIconPhase phase = model.PopuplarityModel.Phase;
        if (phase is HomePopuplarityIconPhase.Open or HomePopuplarityIconPhase.Result)
            await Leave(new PresenterModel(Presenter.Popuplarity, new PopuplarityElementsModel(phase)), null);
        else if (phase == HomePopuplarityIconPhase.Counting)
            OpenSimplePopup(view, "集計中です");
        else
            SubscribeTriggers(view);
    }

    // Recommended products ----------------------------------------------------------------------------------------

    async Task OpenRecomendPopup()
    {
        var answer = await RepositoryClient.Get<RequestBase, RecommendShopProductListRepository>(
            ApiName.RecommendShopProductList,
            new RequestBase()
        );
        if (answer is not { result: { recommend_shop_product_list.Length: > 0 } products })
        {
            if (answer is not null)
                UpdateHomeRecommend();
            SubscribeTriggers(view);
            return;
        }
        bool isClosed = false;
        await ShowRecommendPopup(products.recommend_shop_product_list, products.cost_mtrl_list, view, OnClose, true, true, true);

        void OnClose()
        {
            if (isClosed)
                return;
            isClosed = true;
            UpdateHomeRecommend();
            SubscribeTriggers(view);
        }
    }

    /// <summary>Lets the header's icon count down to the end of the product that goes first.</summary>
    static void UpdateHomeRecommend()
    {
        if (RepositoryClient.Get(ApiName.RecommendShopProductList) is not RecommendShopProductListRepository { result: var products })
            return;
        RecommendShopProductListEntity? first = products.recommend_shop_product_list.MinBy(product =>
            Countdown.Seconds(product.limit_time)
        );
        HeaderController.UpdateRecommendIcon(first is not null);
        if (first is not null)
            HeaderController.UpdateRecommendTime(first.limit_time);
        if (GetCommon() is { } common)
            HeaderController.InjectData(common.user_data, false, TextType.NONE, true, true);
    }
}
