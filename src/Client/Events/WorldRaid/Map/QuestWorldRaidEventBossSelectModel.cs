namespace VEM.Events;

/// <summary>All that the map shows is the event's: <see cref="WorldRaidEventSelectBossDataModel"/>.</summary>
public sealed class QuestWorldRaidEventBossSelectModel : IModel;
