namespace VEM.Battle;

/// <summary>The stage and the team that a battle starts with, as the sortie screen has shown them.</summary>
/// <param name="WayBack">Leads back to that screen, with the same team.</param>
public sealed record BattleBriefing(QuestStageDetailResultEntity Stage, int TeamPower, HistoryModel WayBack);
