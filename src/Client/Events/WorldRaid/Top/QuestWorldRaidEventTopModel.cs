namespace VEM.Events;

/// <summary>Empty, because everything that the raid's main screen shows is in <see cref="WorldRaidEventDataModel"/>.</summary>
public sealed class QuestWorldRaidEventTopModel : IModel;
