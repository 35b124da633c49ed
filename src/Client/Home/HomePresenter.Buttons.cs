namespace VEM.Home;

// The buttons of the screen and of its header, and the screens that they open.
public sealed partial class HomePresenter
{
    void SubscribeBtnRP()
    {
        for (int i = 0; i < model.Buttons.Count; i++)
        {
            int index = i;
            ButtonModel button = model.Buttons[i];
            Bind(button.Interactable, value => view.UpdateBtnInteracatbale(index, value));
            Bind(button.Active, value => view.UpdateBtnActive(index, value));
            // The badge of the news button has no number.
            if (index == (int)HomeBtnType.Information)
                Bind(button.Badged, value => view.UpdateBtnBadged(index, value));
            else
                Bind(button.BadgeCount, count => view.UpdateBtnBadgedText(index, count));
        }
    }

    Task OnClickHomeBtn(HomeBtnType button) =>
        button switch
        {
            HomeBtnType.Information => OpenInfomation(isAskedFor: true),
            HomeBtnType.Mission => GoTo(new PresenterModel(Presenter.Mission, null)),
            HomeBtnType.Present => OpenPresentBoxPopup(PresentBoxListType.Recive, immediately: false),
            HomeBtnType.Menu => menu.OpenHomeMenuPopup(immediately: false),
            HomeBtnType.SpecialMission => GotoSpecialMission(SpecialMissionType.Default),
            HomeBtnType.ComeBackMission => GotoSpecialMission(SpecialMissionType.ComeBack),
            _ => TestMessage(),
        };

    /// <summary>Shows the news. Afterwards the badge of the news button shows whether some are still unread.</summary>
    /// <param name="isAskedFor">Whether the player has pressed that button.</param>
    internal async Task OpenInfomation(bool isAskedFor)
    {
        await Ask<PopupInformationPresenter>(
            new PopupInformationModel(PopupLayer.First, PopupButtons.Cross, autoHide: true) { IsAskedFor = isAskedFor },
            immediately: true
        );
        if (await TryFetch<InfoNewCheckRepository>(ApiName.InfoNewCheck) is { result: var unread })
            model.Buttons[(int)HomeBtnType.Information].SetBadged(unread.is_batch.IsSet());
    }

    Task GotoSpecialMission(SpecialMissionType type)
    {
        int group = type switch
        {
            SpecialMissionType.Beginner => model.BeginnerMissionModel.MissionGroupId,
            SpecialMissionType.ComeBack => model.ComeBackMissionId,
            _ => model.SpecialMissionGroupId,
        };
        return GoTo(new PresenterModel(Presenter.SpecialMission, new SpecialMissionPresenterElementModel(-1, type, group)));
    }

    /// <summary>Opens another screen.</summary>
    /// <param name="history">The history entry that leads back here; null for none.</param>
    internal Task GoTo(PresenterModel next, IHistoryModel? history = null)
    {
        bool isFull =
            next.Presenter
            is Presenter.Home
                or Presenter.Gacha
                or Presenter.Mission
                or Presenter.SpecialMission
                or Presenter.SeasonPass
                or Presenter.Popuplarity;
        return ChangeScene(next, history, isSimple: !isFull);
    }

    /// <param name="immediately">Whether the popup opens without animation, because the screen is still covered.</param>
    async Task OpenPresentBoxPopup(PresentBoxListType tabType, bool immediately)
    {
        var box = new PopupPresentBoxModel(tabType, wayBack: tab => new HistoryModel(
            Presenter.Home,
            new HomePresenterElementsModel(HomeOpenPopupType.PresentBox, (int)tab)
        ));
        await Ask<PopupPresentBoxPresenter>(box, immediately);
        if (box.WaitingCount is { } waiting)
            model.Buttons[(int)HomeBtnType.Present].SetBadgeCount(waiting);
    }

    /// <summary>
    /// Updates the number on the present box's button. Call it after the player has received gifts: those for which there is no room go to
    /// the present box.
    /// </summary>
    internal async Task CountPresents()
    {
        var request = new PresentBoxReciveItemRequest { limit_condition = 1 };
        if (await TryFetch(ApiName.PresentBoxReciveList, request) is { result: var box })
            model.Buttons[(int)HomeBtnType.Present].SetBadgeCount(box.all_count);
    }

    /// <summary>Opens the stories of the character in a slot.</summary>
    Task GotoStories(int slot)
    {
        var stories = new StoryPresenterElementsModel(StoryModeType.Unit, model.CharaPictures[slot].GetIdValue(), ScenarioId: 0);
        return GoTo(new PresenterModel(Presenter.Story, stories), CreateHeaderHistoryModel());
    }

    // The icons that the header has only on this screen ------------------------------------------------------------

    Task GotoSeasonPass()
    {
        HomeSeasonPassModel pass = model.SeasonPassModel;
        return GoTo(new PresenterModel(Presenter.SeasonPass, new SeasonPassPresenterElementsModel(pass.SeasonPassId, pass.SeasonPassType)));
    }

    async Task OpenVote()
    {
        HomePopuplarityIconPhase phase = model.PopuplarityModel.Phase;
        if (phase is HomePopuplarityIconPhase.Open or HomePopuplarityIconPhase.Result)
            await GoTo(new PresenterModel(Presenter.Popuplarity, new PopuplarityElementsModel(phase)));
        else if (phase == HomePopuplarityIconPhase.Counting)
            OpenSimplePopup("集計中です");
    }

    async Task OpenRecomendPopup()
    {
        var products = (await Fetch<RecommendShopProductListRepository>(ApiName.RecommendShopProductList)).result;
        await ShowRecommendPopup(products.recommend_shop_product_list, products.cost_mtrl_list, homeCall: true);
        UpdateHomeRecommend();
        await CountPresents();
    }

    /// <summary>Shows an icon in the header if the shop recommends products, with the time until the first of these offers ends.</summary>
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
    }
}
