namespace VEM.Rules.Battle;

/// <summary>A normal or charged attack, for the stage.</summary>
/// <param name="CanSkill">Whether the EX gauge is high enough for one of the attacker's skills.</param>
public sealed record NormalBlow(ZORBattleNote Attacker, ZORBattleNote Target, bool IsCritical, bool CanSkill);
