using VEM.Rules.Battle;

namespace VEM.Battle;

/// <summary>The data of a battle for the battle scene, and the screen to return to.</summary>
public sealed record BattlePresenterElementsModel(BattleStartResultEntity BattleStartResult) : IPresenterElementsModel
{
    /// <summary>The request with which the battle was started. A rematch sends it again.</summary>
    public BattleStartRequestEntity Order { get; init; } = new();
    public int QuestID => Order.quest_id;
    public int StageID => Order.stage_id;
    public int TeamID => Order.team_id;
    public int Difficulty { get; init; }
    public QuestCategory QuestCategory { get; init; }
    public QuestType QuestType { get; init; }
    public int SearchType { get; init; }
    public int StageCondition { get; init; }

    /// <summary>The kind of the stage's price. <see cref="CostCount"/> is the amount.</summary>
    public int CostType { get; init; }
    public int CostCount { get; init; }

    /// <summary>How the battle was paid for: 1 is the stage's own price, 2 a challenge item.</summary>
    public int QuestCostType => Order.cost_type;

    /// <summary>Whether it is a practice battle, without costs and rewards.</summary>
    public bool IsMockBattle { get; init; }

    public EventDataModel? EventData { get; init; }

    /// <summary>The tutorial battle that the player repeats. Null for all other battles, and in the tutorial itself.</summary>
    public TutorialBattle? LessonReplay { get; init; }

    /// <summary>The data of the sortie screen; null if the battle was not started from there.</summary>
    public BattleBriefing? Briefing { get; init; }

    /// <summary>The sub-screen of the quest scene to return to.</summary>
    public QuestSubPresenterType SubPresenterType { get; init; }
    public QuestSubPresenterType BeforeSubPresenterType { get; init; }

    /// <summary>The chapter to which the battle belongs; null for none.</summary>
    public StoryPresenterElementsModel? Story { get; init; }
    public string ScenarioName { get; init; } = "";
    public bool IsStory => Story is not null;

    /// <summary>Returns the screen to which the player goes after the battle.</summary>
    public HistoryModel WayBack(bool isClear)
    {
        if (Story is not null)
            return new HistoryModel(Presenter.Story, Story with { IsClear = isClear });
        QuestPresenterElementsModel quest =
            QuestType == QuestType.Event && EventData is not null
                ? new QuestEventPresenterElementsModel
                {
                    EventType = EventData.EventType,
                    EventDataModel = EventData,
                    QuestSearchType = (int)QuestCategory,
                }
                : new QuestMainPresenterElementsModel
                {
                    QuestSearchType = SearchType,
                    StageCondition = StageCondition,
                    RootQuestType = QuestType,
                };
        return new HistoryModel(
            Presenter.Quest,
            quest with
            {
                QuestType = SubPresenterType,
                SelectDifficultyType = Difficulty,
                QuestId = QuestID,
                StageId = StageID,
                QuestCategory = QuestCategory,
                BeforeSubPresenterType = QuestSubPresenterType.None,
            }
        );
    }
}
