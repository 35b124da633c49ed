namespace VEM.Events;

/// <summary>
/// The main screen of a story event. Normal and hard stages cost stamina, and give the tickets with which the bosses are fought.
/// </summary>
[SubScreen(QuestSubPresenterType.StoryEventTop, "Assets/Prefabs/View/Quest/Event/QuestStoryEventTopView.prefab")]
public sealed class QuestStoryEventTopPresenter(QuestStoryEventTopModel model, QuestStoryEventTopView view, QuestRootModel root)
    : EventTopPresenter<QuestStoryEventTopModel, QuestStoryEventTopView, StoryEventDataModel>(model, view, root)
{
    protected override EventTopKind Kind { get; } =
        new(QuestEventType.StoryEvent, QuestCategory.StoryEvent, TextType.EVENT_QUEST_STORY)
        {
            Missions = EventMissionType.StoryEvent,
            MissionReturn = MissionReturn.AfterCharacter,
        };

    protected override SubTutorialSceneType Guide => SubTutorialSceneType.StoryEvent;

    protected override async Task Load()
    {
        var answer = await Fetch<StoryEventTopRepository>(ApiName.StoryEventTop, new StoryEventRequest { quest_id = Root.QuestId });
        Data.InjectData(answer.result);
        model.InjectModelList(answer.result);
    }

    protected override Task Draw()
    {
        view.UpdateItems(Data);
        // If the tab that was open last is locked, open the first one: the event may have started again.
        ShowTab(model.IsOpen(Data.Tab) ? Data.CurrentTab : (int)StoryEventTab.Normal);
        return Task.CompletedTask;
    }

    protected override void SubscribeTriggers()
    {
        base.SubscribeTriggers();
        On(view.OnClickBattleTab, ShowTab, Se.Select);
        On(view.OnClickList, Choose, Se.Select);
    }

    protected override Task OpenEffectCharaPopup() =>
        Ask<PopupEventEffectCharaListPresenter>(
            new PopupEventEffectCharaListModel(Data.EffectUnitListData, Data.EffectSisterListData, Data.EventType)
            {
                Exception = "（ボスをのぞく）",
            }
        );

    protected override Task Announce() => Data.UnlockScenarioList.Length > 0 ? base.Announce() : OpenUnlockEventBannerPopup();

    protected override Task<EventQuestMissionListRepository> FetchMissions() =>
        FetchMissions<StoryEventRequest>(ApiName.StoryEventMissionList);

    protected override void OnReceived(RewardItemEntity[] rewards)
    {
        Data.Receive(rewards);
        view.UpdateItems(Data);
    }

    void ShowTab(int tab)
    {
        Data.CurrentTab = tab;
        view.UpdateBattleList(model.Tabs(Data.Tab), model.Rows(Data.Tab), model.CenterOf(Data.Tab, Root.StageId));
        // Forget the played stage, so that the list scrolls to it only once.
        Root.StageId = 0;
    }

    async Task Choose(int index)
    {
        StoryEventSubListItemModel[] rows = model.Rows(Data.Tab);
        StoryEventSubListItemModel stage = rows[index];
        if (stage.IsUnlock)
        {
            Data.OpenStageIds = [.. rows.Where(row => row.IsUnlock).Select(row => row.StageId)];
            var cost = Data.Tab == StoryEventTab.Boss ? StoryBattleCostItemType.Ticket : StoryBattleCostItemType.Stamina;
            await GotoTeam(stage.StageId, (int)cost);
        }
        else if (!string.IsNullOrEmpty(stage.PopupText))
        {
            OpenSimplePopup(stage.PopupText);
        }
    }

    async Task OpenUnlockEventBannerPopup()
    {
        if (Data.UnlockEventBannerList.Length == 0)
            return;
        var banners = new PopupStoryRowsModel(Data.UnlockEventBannerList);
        await Ask<PopupEventUnlockStoryBannerListPresenter>(banners);
        if (banners.Chosen is { } questId)
            await GoToStory(questId);
    }
}
