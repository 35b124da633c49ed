namespace VEM.Missions;

public sealed class SpecialMissionScope : ScreenScope<SpecialMissionTopModel, SpecialMissionTopView, SpecialMissionTopPresenter>;

/// <summary>The screen of a mission campaign. Its missions are arranged by day, and give coins for a completion reward.</summary>
public sealed class SpecialMissionTopPresenter(SpecialMissionTopModel model, SpecialMissionTopView view)
    : RootPresenterBase<SpecialMissionTopModel, SpecialMissionTopView>(model, view)
{
    SpecialMissionPresenterElementModel place = new(TabId: -1, SpecialMissionType.Default, MissionGroupId: 0);

    protected override async Task Setup()
    {
        place = SceneController.CurrentPresenter?.PresenterElementsModel as SpecialMissionPresenterElementModel ?? place;
        model.MissionDataModel = await TryFetchCampaign() ?? throw new OperationCanceledException();
        model.InitialzeTab(place.TabId);
        ShowShell();
        view.UpdateView(model);
        await Task.WhenAll(
            ScreenMusic.PlayHome(),
            BackGroundController.UpdateBackGround(BackGroundType.Preparation),
            view.UpdateChara(model.MissionDataModel)
        );
    }

    void ShowShell()
    {
        bool hasHelp = place.Type != SpecialMissionType.ComeBack;
        subTutorialType = hasHelp ? SubTutorialSceneType.BeginnerMission : SubTutorialSceneType.None;
        TextType title = place.Type switch
        {
            SpecialMissionType.Beginner => TextType.BEGINNER_MISSION,
            SpecialMissionType.ComeBack => TextType.COMEBACK_MISSION,
            _ => TextType.SPECIAL_MISSION,
        };
        ShowBars(title, FooterBtnType.Home, hasHelp: hasHelp);
    }

    protected override void SubscribeTriggers()
    {
        var buttons = new MissionButtons(this, mission => Receive(mission.MissionId)) { WithoutDetail = RewardType.IconFrame };
        On(view.board.OnClickTab, ShowTab, Se.Select);
        On(view.board.OnClickList, buttons.Press, Se.Decide);
        On(view.board.OnClickAllReceive, () => Receive(MissionButtons.All), Se.Select);
        On(view.OnClickComplete, ReceiveCompleteReward, Se.Select);
        On(view.OnClickRewardIcon, () => buttons.OpenDetail(model.MissionDataModel.CompleteRewardModel.Reward), Se.Select);
        // Update the missions when one is achieved: a button in the header can cause that while this screen is open.
        Bind(GameManager.Instance.MissionNoticeManager.OnAchieved, _ => Run(Renew));
    }

    protected override Task AfterOpen() => ShowSubTutorial();

    protected internal override HistoryModel CreateHeaderHistoryModel() =>
        new(Presenter.SpecialMission, place with { TabId = model.SelectTabIndex });

    void ShowTab(int tab)
    {
        model.SelectTabIndex = tab;
        view.UpdateView(model);
    }

    Task Receive(int mission) =>
        Receive(
            ApiName.SpecialMissionRecive,
            new SpecialMissionReceiveRequest { mission_group_id = place.MissionGroupId, mission_id = mission }
        );

    Task ReceiveCompleteReward() =>
        Receive(
            ApiName.SpecialMissionCompleteReceive,
            new SpecialMissionCompleteReceiveRequest { mission_group_id = place.MissionGroupId }
        );

    async Task Receive(ApiName name, IRequest<SpecialMissionReceiveRepository> request)
    {
        if (await TryFetch(name, request) is not { result: var result })
        {
            await Renew();
            return;
        }
        model.MissionDataModel = new SpecialMissionDataModel(result);
        view.UpdateMarks(model);
        await new ReceivedRewards(this).Show(result.reward_list, result.is_item_count_limit, result.is_convert_chara_piece);
        view.UpdateView(model);
    }

    /// <summary>Fetches the campaign again, because its rows are out of date. If it has ended, the screen closes.</summary>
    async Task Renew()
    {
        if (await TryFetchCampaign() is not { } campaign)
        {
            await BackbuttonAction();
            return;
        }
        model.MissionDataModel = campaign;
        view.UpdateView(model);
    }

    async Task<SpecialMissionDataModel?> TryFetchCampaign()
    {
        var request = new SpecialMissionRequestEntity { mission_group_id = place.MissionGroupId };
        var answer = await TryFetch(ApiName.SpecialMissionList, request);
        return answer is null ? null : new SpecialMissionDataModel(answer.result);
    }
}
