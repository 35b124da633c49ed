namespace VEM.Battle;

/// <summary>The data of the sortie screen from which a battle was started.</summary>
/// <param name="WayBack">The way back to that screen, with the same team.</param>
public sealed record BattleBriefing(QuestStageDetailResultEntity Stage, int TeamPower, HistoryModel WayBack);
