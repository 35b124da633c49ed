namespace VEM.Events;

/// <summary>
/// The main screen of a boss rush. It has tabs with bosses or damage challenges, and leads to the box gacha in which their drops are spent.
/// </summary>
[SubScreen(QuestSubPresenterType.BossRushEventTop, "Assets/Prefabs/View/Quest/Event/QuestBossRushEventTopView.prefab")]
public sealed class QuestBossRushEventTopPresenter(QuestBossRushEventTopModel model, QuestBossRushEventTopView view, QuestRootModel root)
    : EventTopPresenter<QuestBossRushEventTopModel, QuestBossRushEventTopView, BossRushEventDataModel>(model, view, root)
{
    protected override EventTopKind Kind { get; } =
        new(QuestEventType.BossRushEvent, QuestCategory.BossRush, TextType.EVENT_BOSS_RUSH) { Missions = EventMissionType.BossRushEvent };

    protected override SubTutorialSceneType Guide =>
        Data.EventPattern switch
        {
            BossRushEventPattern.DamageChallenge => SubTutorialSceneType.DamageChallengeBossRush,
            BossRushEventPattern.Anniversary => SubTutorialSceneType.AnniversaryBossRush,
            _ => SubTutorialSceneType.BossRushEvent,
        };

    BossRushEventSubListModel Shown => model.BattleListModel[Data.CurrentTab];

    protected override async Task Load()
    {
        var request = new BossRushEventRequest { quest_id = Root.QuestId };
        var answer = await Fetch<BossRushEventTopRepository>(ApiName.BossRushEventTop, request);
        Data.InjectData(answer.result);
        model.InjectModelList(answer.result);
    }

    protected override Task Draw()
    {
        view.UpdateButtons(Data, hasRewards: model.RewardListItemModels.Length > 0);
        // If the tab that was open last is locked, open the first one: the event may have started again.
        ShowTab(model.IsOpen(Data.CurrentTab) ? Data.CurrentTab : 0);
        return Task.CompletedTask;
    }

    protected override void SubscribeTriggers()
    {
        base.SubscribeTriggers();
        On(view.OnClickBattleTab, ShowTab, Se.Select);
        On(view.OnClickList, Choose, Se.Select);
        On(view.OnClickOracle, GoToBoxGacha, Se.Select);
        On(view.OnClickReward, OpenRewardList, Se.Select);
    }

    protected override Task BeforeGuide()
    {
        view.PlayAdvance(FoughtStageId);
        return Task.CompletedTask;
    }

    protected override Task<EventQuestMissionListRepository> FetchMissions() =>
        FetchMissions<BossRushEventRequest>(ApiName.BossRushEventMissionList);

    void ShowTab(int tab)
    {
        Data.CurrentTab = tab;
        view.UpdateBattleList(model.Tabs(tab), Shown);
    }

    async Task Choose(int row)
    {
        BossRushStageListEntity stage = Shown.Stages[row];
        if (stage.is_unlock.IsSet())
        {
            (Data.IsDamageChallenge, Data.OpenStageIds) = (Shown.IsChallenge, Shown.OpenStageIds);
            await GotoTeam(stage.stage_id);
        }
        else if (!string.IsNullOrEmpty(stage.unlock_condition))
        {
            OpenSimplePopup(stage.unlock_condition);
        }
    }

    /// <summary>Opens the box gacha. No history entry is needed, because the gacha has its own button that leads back.</summary>
    Task GoToBoxGacha() =>
        FollowLink(MoveType.Event, Data.BoxGachaQuestId, value3: (int)QuestEventType.BoxGachaEvent, leavesWayBack: false);

    Task OpenRewardList() => Ask<PopupEnchantQuestRewardListPresenter>(new PopupEnchantQuestRewardListModel(model.RewardListItemModels));
}
