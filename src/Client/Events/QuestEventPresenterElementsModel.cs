namespace VEM.Events;

/// <summary>Opens the quest screen on one event.</summary>
public sealed record QuestEventPresenterElementsModel : IPresenterElementsModel
{
    public int CostType { get; init; }
    public QuestEventType EventType { get; init; }
    public QuestSubPresenterType QuestType { get; init; }
    public int SelectDifficultyType { get; init; }
    public int QuestId { get; init; }
    public int StageId { get; init; }
    public int QuestSearchType { get; init; }
    public BackGroundType BackGroundType { get; init; }
    public QuestCategory QuestCategory { get; init; }

    /// <summary>Where the way back leads.</summary>
    public QuestSubPresenterType BeforeSubPresenterType { get; init; }
}
