namespace VEM.SeasonPass;

/// <summary>Shows a season pass, receives its rewards and buys points for it.</summary>
[SubScreen(SeasonPassSubPresenterType.Top, "Assets/Prefabs/View/SeasonPass/SeasonPassTopView.prefab")]
[SubScreen(SeasonPassSubPresenterType.Top2, "Assets/Prefabs/View/SeasonPass/SeasonPassTopView2.prefab")]
public sealed class SeasonPassTopPresenter(SeasonPassTopModel model, SeasonPassTopView view, SeasonPassRootModel root)
    : PresenterBase<SeasonPassTopModel, SeasonPassTopView>(model, view)
{
    protected override async Task Setup()
    {
        subTutorialType = SubTutorialSceneType.SeasonPass;
        await FetchPass();
        ShowBars(TextType.SEASON_PASS, FooterBtnType.Home);
        await Task.WhenAll(BackGroundController.UpdateBackGround_FullPath(model.BackgroundPath), view.Dress(model), ScreenMusic.PlayHome());
        StopIfOver();
        view.UpdateProgress(model);
        view.UpdateScrollPosition(model.ReachIndex, model.Rows.Length);
        model.UpdateThreshold(view.Scroll);
        Bind(view.UpdateScroll, model.UpdateThreshold);
        Bind(model.CurrentMainItem, view.UpdateMainItem);
    }

    protected override void SubscribeTriggers()
    {
        On(view.OnClickCell, CheckSelectContent, Se.Select);
        On(view.allGetBtn.OnClick, () => ExecGetReward(0), Se.Select);
        On(view.pointPurchaseBtn.OnClick, OpenPintPurchease, Se.Select);
        On(view.missionBtn.OnClick, GotoMission, Se.Select);
    }

    protected override Task Open() => OpenScene(isCharaWait: true, headerForce: true, footerForce: true);

    protected override Task AfterOpen() => ShowSubTutorial();

    protected internal override HistoryModel CreateHeaderHistoryModel() => new(Presenter.SeasonPass, root.Pass);

    async Task FetchPass()
    {
        var request = new SeasonPassRequest { season_pass_id = root.Pass.SeasonPassId };
        model.InjectTopData((await Fetch(ApiName.SeasonPassTop, request)).result);
    }

    Task GotoMission() => LeaveFor(Presenter.Mission, isSimple: false);

    Task CheckSelectContent(CustomEventData tap)
    {
        SeasonPassListItemModel row = model.Rows[tap.Id];
        return tap.Type == SeasonPassContentItemView.Receive ? ExecGetReward(row.Point) : OpenRewardDetail(row.Cells[tap.Type]!.Item);
    }

    /// <param name="value">The points of the last row from which rewards are received; 0 for all rows.</param>
    async Task ExecGetReward(int value)
    {
        var request = new SeasonPassGetRequest { season_pass_id = root.Pass.SeasonPassId, achieved_value = value };
        // After a refusal, load the season pass again: a new season may have started.
        if (await TryFetch(ApiName.SeasonPassGet, request) is not { result: var got })
        {
            await Reload();
            return;
        }
        await new ReceivedRewards(this).Show(got.reward_list, got.is_item_count_limit, got.is_convert_chara_piece);
        await PaymentedUpdateView();
    }

    async Task OpenPintPurchease()
    {
        var purchase = new PopupSeasonPassPointPurchaseModel(model.PointData, model.Rows);
        if ((await Ask<PopupSeasonPassPointPurchasePresenter>(purchase)).BtnId != DialogButton.Yes)
            return;
        // The points would count for a new season if one has started while the popup was open.
        string season = model.Schedule;
        await Reload();
        if (model.Schedule != season)
        {
            view.UpdateScrollPosition(model.ReachIndex, model.Rows.Length);
            await OpenDialogPopup("ポイント購入", "新しいシーズンが始まったため、\nポイントの購入を取りやめました。");
            return;
        }
        // After a refusal, load the season pass again: the price or the stones may be out of date.
        if (await TryFetch(ApiName.ShopGetProduct, purchase.Request()) is not { } bought)
        {
            await Reload();
            return;
        }
        HeaderController.Refresh();
        var result = new PopupGetItemResultModel();
        result.InjectText(ShopType.Purchase);
        result.InjectData(bought.result.get_product_data_list);
        await Ask<PopupGetItemResultPresenter>(result);
        await PaymentedUpdateView();
    }

    protected override async Task RefillStamina()
    {
        await base.RefillStamina();
        await Reload();
    }

    async Task PaymentedUpdateView()
    {
        await Reload();
        PlaySe(Se.Received);
    }

    async Task Reload()
    {
        await FetchPass();
        HeaderController.Refresh();
        view.UpdateProgress(model);
        model.UpdateThreshold(view.Scroll);
    }
}
