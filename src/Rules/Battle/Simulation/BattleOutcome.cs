namespace VEM.Rules.Battle;

/// <param name="Seconds">Roughly how long the battle would have taken on the screen, at normal speed.</param>
public sealed record BattleOutcome(BattleEndStatus Status, BattleEndBattleDataEntity Statistics, double Seconds);
