namespace VEM.Events;

/// <summary>Opens the quest screen on the list of events.</summary>
public sealed record QuestEventListPresenterElementsModel : IPresenterElementsModel
{
    public QuestSubPresenterType QuestType { get; init; }
    public int SelectDifficultyType { get; init; }
    public int QuestId { get; init; }
    public int StageId { get; init; }
    public QuestCategory QuestCategory { get; init; }
    public int QuestSearchType { get; init; }
    public int StageCondition { get; init; }
    public QuestType RootQuestType { get; init; }

    /// <summary>Where the way back leads.</summary>
    public QuestSubPresenterType BeforeSubPresenterType { get; init; }
    public BackGroundType BackGroundType { get; init; }
}
