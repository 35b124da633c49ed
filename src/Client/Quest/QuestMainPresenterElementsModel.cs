namespace VEM.Quest;

/// <summary>Which part of the quest screen opens, and on what.</summary>
public sealed record QuestMainPresenterElementsModel : IPresenterElementsModel
{
    public int CostType { get; init; }
    public QuestSubPresenterType QuestType { get; init; }
    public int SelectDifficultyType { get; init; } = 1;
    public int QuestId { get; init; }
    public int StageId { get; init; }
    public QuestCategory QuestCategory { get; init; }

    /// <summary>The kind of patrol or practice.</summary>
    public int QuestSearchType { get; init; }

    /// <summary>Above 0 a list opens at the stage, not at the latest one.</summary>
    public int StageCondition { get; init; }
    public QuestType RootQuestType { get; init; }

    /// <summary>Where the way back leads.</summary>
    public QuestSubPresenterType BeforeSubPresenterType { get; init; }
    public BackGroundType BackGroundType { get; init; } = BackGroundType.Quest;
}
