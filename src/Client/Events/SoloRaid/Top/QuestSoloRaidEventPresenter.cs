namespace VEM.Events;

/// <summary>The main screen of a solo raid, which shows one phase at a time, with its boss.</summary>
[SubScreen(QuestSubPresenterType.SoloRaidEventTop, "Assets/Prefabs/View/Quest/Event/SoloRaid/QuestSoloRaidEventView.prefab")]
public sealed partial class QuestSoloRaidEventPresenter(QuestSoloRaidEventModel model, QuestSoloRaidEventView view, QuestRootModel root)
    : EventTopPresenter<QuestSoloRaidEventModel, QuestSoloRaidEventView, SoloRaidEventDataModel>(model, view, root)
{
    static SaveManager Saved => GameManager.Instance.SaveManager;

    SoloRaidEventStageData Stage => Data.Stages[model.SelectIndex];

    protected override EventTopKind Kind =>
        new(QuestEventType.SoloRaidEvent, QuestCategory.SoloRaidEvent, TextType.EVENT_QUEST_SOLO_RAID)
        {
            Missions = EventMissionType.SoloRaidEvent,
            MissionReturn = MissionReturn.AfterCharacter,
        };

    protected override SubTutorialSceneType Guide => SubTutorialSceneType.SoloRaidEvent;

    protected override async Task Load() =>
        Data.InjectData(
            (await Fetch<SoloRaidEventTopRepository>(ApiName.SoloRaidEventTop, new SubdueEventRequest { quest_id = Root.QuestId })).result
        );

    protected override Task Draw()
    {
        int index = Data.ChooseStage(
            Saved.GetValue(SaveManager.Key.SoloRaidStageIndex),
            Saved.GetValue(SaveManager.Key.SoloRaidUnlockStageCount)
        );
        return Task.WhenAll(view.ShowRaid(Data), Select(index));
    }

    /// <summary>Shows a stage, and saves it, so that it is shown first the next time.</summary>
    Task Select(int index)
    {
        model.SelectIndex = Data.SelectStageIndex = index;
        Saved.SetValue(SaveManager.Key.SoloRaidStageIndex, index);
        Saved.SetValue(SaveManager.Key.SoloRaidUnlockStageCount, Data.UnlockedCount);
        return view.UpdateView(Data, index);
    }

    protected override Task BeforeGuide() => view.PlayPhaseIconUnlockAnim(Data.Stages).WaitAsync(Gone);

    protected override Task Greet() => view.Boss.Greet();

    protected override async Task Announce()
    {
        await base.Announce();
        await new SoloRaidRanking(this, Data).Reopen(Stage.StageId);
    }

    protected override Task<EventQuestMissionListRepository> FetchMissions() =>
        FetchMissions<SoloRaidEventRequest>(ApiName.SoloRaidEventMissionList);

    protected override void OnReceived(RewardItemEntity[] rewards)
    {
        foreach (SoloRaidEventStageData stage in Data.Stages)
            Array.ForEach(rewards, stage.AddHeld);
    }

    protected override void SubscribeTriggers()
    {
        base.SubscribeTriggers();
        foreach (SoloRaidEventTopBtnType type in Enum.GetValues<SoloRaidEventTopBtnType>())
            On(view.Btn(type).OnClick, () => Press(type), Se.Select);
        On(view.OnClickPhaseIcon, TurnTo, Se.Select);
        On(view.OnClickStageSelectArrow, step => TurnTo(Data.Neighbour(model.SelectIndex, step) ?? model.SelectIndex), Se.Select);
        On(view.OnClickBoss, () =>
        {
            view.PlayPoke();
            view.Boss.Answer().Forget();
        });
    }

    async Task TurnTo(int index)
    {
        if (Data.Stages[index] is { IsUnlock: false, UnlockCondition: { Length: > 0 } condition })
        {
            OpenSimplePopup(condition);
        }
        else if (index != model.SelectIndex)
        {
            await Select(index);
            view.PlayTurn();
        }
    }
}
