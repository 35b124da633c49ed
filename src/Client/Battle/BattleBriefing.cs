namespace VEM.Battle;

/// <summary>What the sortie screen has shown of a stage and of the team that set out.</summary>
/// <param name="WayBack">To that screen, with the same team.</param>
public sealed record BattleBriefing(QuestStageDetailResultEntity Stage, int TeamPower, HistoryModel WayBack);
