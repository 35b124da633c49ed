namespace VEM.Quest;

/// <summary>
/// The state that the sub-screens of the quest scene share. A sub-screen stores the player's choice here, and then opens the next one with
/// <see cref="SetSubPresenterType"/>.
/// </summary>
public sealed partial class QuestRootModel : TeamSelection
{
    const int StagesPerChapterId = 1000;

    int skipHistory;

    // Where the player is ------------------------------------------------------------------------------------------

    /// <summary>The sub-screen that is shown; change it with <see cref="SetSubPresenterType"/>.</summary>
    public ReactiveProperty<QuestSubPresenterType> Type { get; } = new(QuestSubPresenterType.Top);

    /// <summary>The sub-screen to which the player returns. Not every sub-screen sets it.</summary>
    public QuestSubPresenterType BeforeSubPresenterType { get; set; } = QuestSubPresenterType.None;

    public void SetSubPresenterType(QuestSubPresenterType type)
    {
        // Hide the guide and the campaign button: detail pages have a portrait in their place.
        if (IsDetail(type))
            UseChara.Value = UseCampaignBtn.Value = false;
        Type.Value = type;
    }

    /// <summary>Opens the first sub-screen of a kind of quest, with no stage chosen.</summary>
    public void Enter(QuestType family)
    {
        (RootQuestType, StageId) = (family, 0);
        SetSubPresenterType(family.FirstScreen());
    }

    /// <summary>Makes the back button stay within the quest scene the next time, even if the history contains another screen.</summary>
    public void SetSkipHistory() => skipHistory++;

    public void ClearSkipHistory() => skipHistory = 0;

    /// <summary>Returns how many more times the back button stays within the scene, and counts one of them as used.</summary>
    public int GetSkipHistory() => skipHistory > 0 ? skipHistory-- : 0;

    // The chosen stage ---------------------------------------------------------------------------------------------

    public QuestType RootQuestType { get; set; }
    public QuestCategory QuestCategory { get; set; }
    public int SelectDifficultyType { get; set; } = 1;

    /// <summary>
    /// The difficulty that is selected in the main quest. Other quests don't change it. It is null until the main quest's list has been
    /// open.
    /// </summary>
    public int? SelectMainDifficultyType { get; set; }

    /// <summary>The selected kind of patrol or practice, or the selected tower.</summary>
    public int SelectSearchType { get; set; } = 1;
    public eFinisGateType FinisTowerType { get; set; }
    public int QuestId { get; set; }
    public int ChapterId { get; set; }
    public int StageId { get; set; }

    /// <summary>
    /// How far the stage's chapter is cleared. If this is above 0, the list opens at <see cref="StageId"/>; otherwise at the latest stage.
    /// </summary>
    public int StageCondition { get; set; }
    public bool IsChallengeQuest { get; set; }

    /// <summary>
    /// How many challenges are left. <see cref="ChallengeCostType"/> is the type of this count, which depends on the kind of quest.
    /// </summary>
    public int ChallengeCost { get; set; }
    public int ChallengeCostType { get; set; }

    public int DetailPopupIndex { get; set; } = -1;

    /// <summary>Returns the chapter to which a stage of the main quest belongs.</summary>
    public static int ChapterOf(int stageId) => stageId / StagesPerChapterId;

    /// <summary>
    /// Returns the parameters for returning to the current sub-screen and stage. A sub-screen adds its own values using <c>with</c>.
    /// </summary>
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

    /// <summary>The data of the event to which the quest belongs; null for other quests.</summary>
    public EventDataModel? EventDataModel { get; set; }
    public int EventPattern { get; set; }

    /// <summary>Returns the parameters for returning to the event's current sub-screen, including the event's data.</summary>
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

    /// <summary>The id of the running box gacha; -1 for none.</summary>
    public int BoxGachaQuestId { get; set; } = -1;
    public BoxGachaEventExecEntity? BoxGachaResultEntity { get; set; }
}
