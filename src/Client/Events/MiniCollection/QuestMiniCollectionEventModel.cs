namespace VEM.Events;

/// <summary>Empty, because everything that the top shows is in the event's data.</summary>
public sealed class QuestMiniCollectionEventModel : ModelBase;
