namespace VEM.Events;

/// <summary>Empty, because everything that the top shows is in <see cref="WorldRaidEventDataModel"/>.</summary>
public sealed class QuestWorldRaidEventTopModel : IModel;
