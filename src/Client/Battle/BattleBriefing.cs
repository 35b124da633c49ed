namespace VEM.Battle;

/// <summary>The data of the sortie screen from which a battle was started.</summary>
/// <param name="Trainees">The team's own characters, without borrowed ones, the weakest first.</param>
/// <param name="WayBack">The history entry that leads back to the sortie screen, with the same team.</param>
/// <param name="IsForOneAttribute">Whether only characters of one attribute may enter.</param>
public sealed record BattleBriefing(
    QuestStageDetailResultEntity Stage,
    int TeamPower,
    int[] Trainees,
    HistoryModel WayBack,
    bool IsForOneAttribute = false
);
