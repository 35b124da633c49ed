namespace VEM.Missions;

/// <summary>
/// The tabs with missions. Here the player receives rewards, and opens the places where missions can be done, the shop with a group's key,
/// and the season pass.
/// </summary>
[SubScreen(MissionSubPresenterType.Top, "Assets/Prefabs/View/Mission/MissionTopView.prefab")]
public sealed class MissionTopPresenter(MissionTopModel model, MissionTopView view, MissionRootModel root, MissionRootView rootView)
    : PresenterBase<MissionTopModel, MissionTopView>(model, view)
{
    /// <summary>The condition type of the mission that is achieved by finishing all daily missions.</summary>
    const int AllDone = 7;

    MissionDataModel Data => root.MissionDataModel;

    protected override Task Setup()
    {
        subTutorialType = SubTutorialSceneType.Mission;
        ShowTab((SceneController.CurrentPresenter?.PresenterElementsModel as MissionPresenterElementModel)?.TabId ?? 0);
        return Task.CompletedTask;
    }

    protected override void SubscribeTriggers()
    {
        var buttons = new MissionButtons(this, Receive);
        On(view.board.OnClickTab, ShowTab, Se.Select);
        On(view.board.OnClickList, buttons.Press, Se.Decide);
        On(view.board.OnClickAllReceive, () => Receive(mission: null), Se.Decide);
        On(view.groups.OnClickMission, buttons.Press, Se.Select);
        On(view.groups.OnClickBuy, Buy, Se.Select);
        On(view.groups.OnClickGroup, view.groups.Fold, Se.Select);
        On(view.OnClickSeasonPass, GotoSeasonPass, Se.Select);
        // Update the missions when one is achieved: a button in the header can cause that while this screen is open.
        Bind(GameManager.Instance.MissionNoticeManager.OnAchieved, _ => Run(Renew));
    }

    protected override async Task AfterOpen()
    {
        await ShowSubTutorial();
        rootView.guide.Speak(MissionGuide.Welcome);
    }

    protected internal override HistoryModel CreateHeaderHistoryModel() =>
        new(Presenter.Mission, new MissionPresenterElementModel(model.SelectTabIndex));

    void ShowTab(int tab)
    {
        model.Select(Data, tab);
        view.UpdateView(model, Data);
    }

    /// <param name="mission">The mission; null for all whose rewards can be received.</param>
    async Task Receive(MissionContentModel? mission)
    {
        var request = new MissionReciveRequest { mission_id = mission?.MissionId ?? MissionButtons.All };
        if (await TryFetch(ApiName.MissionRecive, request) is { result: var result })
        {
            Data.InjectData(result);
            model.Select(Data, model.SelectTabIndex);
            view.board.UpdateTab(model.TabModel, Data.IsAllReceive);
            bool isAllDone = result.include_condition_7 > 0 || mission?.ConditionType == AllDone;
            string? praise = result.reward_list.Length > 0 ? rootView.guide.Praise(isAllDone) : null;
            await new ReceivedRewards(this).Show(result.reward_list, result.is_item_count_limit, result.is_convert_chara_piece, praise);
        }
        // Always fetch the whole list again. After a success, only this list tells whether the new points have unlocked something in the
        // season pass. After a refusal, the rows are out of date, for example because it is after midnight.
        await Renew();
    }

    async Task Renew()
    {
        if (await TryFetch<MissionListRepository>(ApiName.MissionList) is { result: var list })
            Data.InjectData(list);
        ShowTab(model.SelectTabIndex);
    }

    Task Buy(MissionGroupModel group) =>
        group.IsExclusion
            ? Explain("確認", "この商品は現在販売を停止しています。\r\n詳細はおしらせをご確認ください。")
            : LeaveFor(Presenter.Shop, new ShopPresenterElementModel(ShopType.Purchase, group.MoveValue01));

    Task GotoSeasonPass()
    {
        var pass = new SeasonPassPresenterElementsModel(Data.SeasonPassData!.SeasonPassId, Data.SeasonPassData.SeasonPassType);
        return LeaveFor(Presenter.SeasonPass, pass, isSimple: false);
    }
}
