namespace VEM.Events;

/// <summary>All that the top shows is in the event's data.</summary>
public sealed class QuestMiniCollectionEventModel : ModelBase;
