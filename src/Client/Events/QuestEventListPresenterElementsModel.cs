namespace VEM.Events;

/// <summary>The parameters for opening the quest scene with the list of events.</summary>
public sealed record QuestEventListPresenterElementsModel : QuestPresenterElementsModel
{
    public int StageCondition { get; init; }
    public QuestType RootQuestType { get; init; }

    public override QuestSubPresenterType Destination =>
        QuestType == QuestSubPresenterType.EventList ? QuestType : QuestSubPresenterType.Top;
}
