namespace VEM.Events;

/// <summary>Empty, because everything that the event's main screen shows is in <see cref="MiniCollectionEventDataModel"/>.</summary>
public sealed class QuestMiniCollectionEventModel : ModelBase;
