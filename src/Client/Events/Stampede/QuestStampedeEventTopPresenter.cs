using static VEM.Events.QuestStampedeEventTopModel;

namespace VEM.Events;

/// <summary>
/// The main screen of a stampede: its stages, the gauge that they fill, and the guerrilla boss that appears when the gauge is full.
/// </summary>
[SubScreen(QuestSubPresenterType.StampedeEventTop, "Assets/Prefabs/View/Quest/Event/QuestStampedeEventView.prefab")]
public sealed class QuestStampedeEventTopPresenter(QuestStampedeEventTopModel model, QuestStampedeEventTopView view, QuestRootModel root)
    : EventTopPresenter<QuestStampedeEventTopModel, QuestStampedeEventTopView, StampedeEventDataModel>(model, view, root)
{
    static readonly RewardTrackWording medals = new("ゲリラボスメダル報酬一覧", "獲得数", "必要枚数") { Stamp = "clear_stamp_04" };

    Task gaugeRisen = Task.CompletedTask;

    protected override EventTopKind Kind =>
        new(QuestEventType.StampedeEvent, QuestCategory.StampedeEvent, TextType.EVENT_QUEST_STAMPEDE)
        {
            Missions = EventMissionType.StampedeEvent,
        };

    protected override SubTutorialSceneType Guide => SubTutorialSceneType.StampedeEvent;

    protected override async Task Load()
    {
        var answer = await Fetch<StampedeEventTopRepository>(
            ApiName.StampedeEventTop,
            new StampedeEventRequest { quest_id = Root.QuestId }
        );
        bool prefersBoss = Data.QuestId != Root.QuestId || Data.IsAnimation || Data.CurrentTab == BossTab;
        model.InjectModelList(answer.result);
        Data.InjectData(answer.result);
        Data.IsAnimation = false;
        // If a new boss hasn't been announced yet, open the normal tab: the announcement then opens the boss's tab.
        Data.CurrentTab = prefersBoss && model.HasBoss && !Data.IsEnded && !Data.IsValidPopup ? BossTab : NormalTab;
    }

    protected override Task Draw()
    {
        view.OffWarning();
        view.UpdateMedals(Data.PersonCollectionCount);
        ShowCostItem();
        ShowTab(Data.CurrentTab);
        return view.Gauge.Prepare(Data.EventId, Data.GuerrillaBossGaugePercentage);
    }

    protected override void SubscribeTriggers()
    {
        base.SubscribeTriggers();
        On(view.OnClickReward, () => Ask<PopupRewardTrackPresenter>(PopupRewardTrackModel.List(medals, Data.CollectionRewards)), Se.Select);
        On(view.StageWindow!.OnClickTab, ChooseTab, Se.Select);
        On(view.OnClickStage, touch => ChooseStage(model.RowsOf(Data.CurrentTab).ElementAt(touch.Id)), Se.Select);
    }

    protected override Task BeforeGuide()
    {
        gaugeRisen = view.Gauge.Rise();
        return Task.CompletedTask;
    }

    protected override async Task Announce()
    {
        if (Data.IsValidPopup)
            await OpenBossArrivalPopup();
        RewardTrackWording given = medals with { Title = "ゲリラボスメダル報酬" };
        if (Data.ReceivedIds.Length > 0)
            await Ask<PopupRewardTrackPresenter>(
                PopupRewardTrackModel.Given(given, Data.PersonCollectionCount, [Data.CollectionRewards], Data.ReceivedIds)
            );
        await OpenUnlockScenarioPopup();
    }

    protected override Task<EventQuestMissionListRepository> FetchMissions() =>
        FetchMissions<StampedeEventRequest>(ApiName.StampedeEventMissionList);

    protected override void OnReceived(RewardItemEntity[] rewards)
    {
        Data.CostItem?.Receive(rewards);
        ShowCostItem();
    }

    void ShowCostItem() => view.Common!.UpdateEventItems(Data.CostItem is { } item ? [item] : []);

    async Task OpenBossArrivalPopup()
    {
        await gaugeRisen.WaitAsync(Gone);
        await view.PlayWarning().WaitAsync(Gone);
        ShowTab(BossTab);
        await Ask<PopupStampedeBossArrivalPresenter>(new PopupStampedeBossArrivalModel(Data.EventId));
        view.OffWarning();
    }

    void ChooseTab(int tab)
    {
        if (tab == BossTab && !model.HasBoss)
            OpenSimplePopup("ステージをクリアしてゲージをためると、\nゲリラボスがあらわれます");
        else
            ShowTab(tab);
    }

    void ShowTab(int tab)
    {
        Data.CurrentTab = tab;
        Data.OpenStageIds = [.. model.RowsOf(tab).Where(row => row.IsUnLock).Select(row => row.Stage.stage_id)];
        model.BattleTabModel.SetSelectedTabValue(tab);
        view.UpdateBattleList(model, tab);
    }

    async Task ChooseStage(StampedeEventListItemModel row)
    {
        if (row.IsUnLock)
            await GotoTeam(row.Stage.stage_id);
        else if (row.Stage.unlock_condition != "")
            OpenSimplePopup(row.Stage.unlock_condition);
    }
}
