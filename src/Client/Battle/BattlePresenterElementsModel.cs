using VEM.Rules.Battle;

namespace VEM.Battle;

/// <summary>The battle that the battle scene plays, and where it leads back to.</summary>
public sealed record BattlePresenterElementsModel(BattleStartResultEntity BattleStartResult) : IPresenterElementsModel
{
    public int QuestID { get; init; }
    public int StageID { get; init; }
    public int TeamID { get; init; }
    public int Difficulty { get; init; }
    public QuestCategory QuestCategory { get; init; }
    public QuestType QuestType { get; init; }
    public int SearchType { get; init; }
    public int StageCondition { get; init; }

    /// <summary>What the stage is paid with, and how much of it.</summary>
    public int CostType { get; init; }
    public int CostCount { get; init; }

    /// <summary>How the start was paid: 1 the stage's own cost, 2 a challenge item.</summary>
    public int QuestCostType { get; init; }

    /// <summary>A battle for practice: it gives nothing and costs nothing.</summary>
    public bool IsMockBattle { get; init; }

    /// <summary>Of a solo raid; 0 elsewhere.</summary>
    public int Round { get; init; }
    public EventDataModel? EventData { get; init; }

    /// <summary>The lesson that is taken once more; null in the tutorial itself.</summary>
    public TutorialBattle? LessonReplay { get; init; }

    /// <summary>Null for a battle that did not begin on the sortie screen.</summary>
    public BattleBriefing? Briefing { get; init; }

    /// <summary>The quest scene's sub-screen that the battle leads back to.</summary>
    public QuestSubPresenterType SubPresenterType { get; init; }
    public QuestSubPresenterType BeforeSubPresenterType { get; init; }

    /// <summary>The chapter that the battle is a part of, if any.</summary>
    public StoryPresenterElementsModel? Story { get; init; }
    public string ScenarioName { get; init; } = "";
    public bool IsStory => Story is not null;

    /// <summary>The screen to which the player returns.</summary>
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
