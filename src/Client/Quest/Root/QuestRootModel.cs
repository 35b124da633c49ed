namespace VEM.Quest;

/// <summary>
/// All that the sub-screens of the quest scene tell each other: one writes its choice here, and then names the next sub-screen.
/// </summary>
public sealed partial class QuestRootModel : TeamSelection
{
    const int StagesPerChapterId = 1000;

    int skipHistory;

    // Where the player is ------------------------------------------------------------------------------------------

    /// <summary>The sub-screen that is shown; change it with <see cref="SetSubPresenterType"/>.</summary>
    public ReactiveProperty<QuestSubPresenterType> Type { get; } = new(QuestSubPresenterType.Top);

    /// <summary>The sub-screen to return to, as the last one that cared has noted it.</summary>
    public QuestSubPresenterType BeforeSubPresenterType { get; set; } = QuestSubPresenterType.None;

    public void SetSubPresenterType(QuestSubPresenterType type)
    {
        // A detail has a portrait of its own where the guide and the campaign button stand.
        if (IsDetail(type))
            UseChara.Value = UseCampaignBtn.Value = false;
        Type.Value = type;
    }

    /// <summary>Goes to the beginning of a family of quests, with no stage chosen.</summary>
    public void Enter(QuestType family)
    {
        (RootQuestType, StageId) = (family, 0);
        SetSubPresenterType(family.FirstScreen());
    }

    /// <summary>Notes that the next way back stays within the scene, whatever the history of screens holds.</summary>
    public void SetSkipHistory() => skipHistory++;

    public void ClearSkipHistory() => skipHistory = 0;

    /// <summary>Tells how many such notes there are, and uses one up.</summary>
    public int GetSkipHistory() => skipHistory > 0 ? skipHistory-- : 0;

    // The chosen stage ---------------------------------------------------------------------------------------------

    public QuestType RootQuestType { get; set; }
    public QuestCategory QuestCategory { get; set; }
    public int SelectDifficultyType { get; set; } = 1;

    /// <summary>The main quest's difficulty, which other quests leave alone; null until its list has been open.</summary>
    public int? SelectMainDifficultyType { get; set; }

    /// <summary>The kind of patrol or practice, or the tower.</summary>
    public int SelectSearchType { get; set; } = 1;
    public eFinisGateType FinisTowerType { get; set; }
    public int QuestId { get; set; }
    public int ChapterId { get; set; }
    public int StageId { get; set; }

    /// <summary>How far the stage's chapter is cleared. Above 0 a list opens at the stage, not at the latest one.</summary>
    public int StageCondition { get; set; }
    public bool IsChallengeQuest { get; set; }

    /// <summary>How many challenges are left, and what kind of count that is.</summary>
    public int ChallengeCost { get; set; }
    public int ChallengeCostType { get; set; }

    /// <summary>-1 for none.</summary>
    public int DetailPopupIndex { get; set; } = -1;

    /// <summary>The chapter of a stage of the main quest.</summary>
    public static int ChapterOf(int stageId) => stageId / StagesPerChapterId;

    /// <summary>The way back to the sub-screen and the stage as they are now. A sub-screen adds its own with <c>with</c>.</summary>
    public QuestMainPresenterElementsModel WayBack() =>
        new()
        {
            QuestType = Type.Value,
            BeforeSubPresenterType = BeforeSubPresenterType,
            RootQuestType = RootQuestType,
            QuestCategory = QuestCategory,
            SelectDifficultyType = SelectDifficultyType,
            QuestSearchType = SelectSearchType,
            QuestId = QuestId,
            StageId = StageId,
            StageCondition = StageCondition,
            IsChalengeQuest = IsChallengeQuest,
            CostType = ChallengeCostType,
            EventDataModel = EventDataModel,
        };

    // Events -------------------------------------------------------------------------------------------------------

    /// <summary>The event that is played.</summary>
    public EventDataModel? EventDataModel { get; set; }
    public int EventPattern { get; set; }

    /// <summary>The way back to the event's sub-screen as it is now, with all that the event's data remembers.</summary>
    public QuestEventPresenterElementsModel WayBackToEvent() =>
        new()
        {
            QuestType = Type.Value,
            BeforeSubPresenterType = BeforeSubPresenterType,
            BackGroundType = BackGroundType.Quest,
            QuestCategory = QuestCategory,
            SelectDifficultyType = SelectDifficultyType,
            QuestSearchType = (int)QuestCategory,
            QuestId = QuestId,
            StageId = StageId,
            CostType = ChallengeCostType,
            EventType = EventDataModel?.EventType ?? QuestEventType.None,
            EventDataModel = EventDataModel,
        };

    /// <summary>-1 while no box gacha runs.</summary>
    public int BoxGachaQuestId { get; set; } = -1;
    public BoxGachaEventExecEntity? BoxGachaResultEntity { get; set; }
}
