namespace VEM.Events;

/// <summary>All that the top shows is the event's: <see cref="WorldRaidEventDataModel"/>.</summary>
public sealed class QuestWorldRaidEventTopModel : IModel;
