namespace VEM.Events;

/// <summary>Empty, because everything that the map shows is in <see cref="WorldRaidEventSelectBossDataModel"/>.</summary>
public sealed class QuestWorldRaidEventBossSelectModel : IModel;
