namespace VEM.Rules.Battle;

/// <summary>A normal or charged attack as the stage shows it.</summary>
/// <param name="CanSkill">The attacker could pay for an EX skill.</param>
public sealed record NormalBlow(ZORBattleNote Attacker, ZORBattleNote Target, bool IsCritical, bool CanSkill);
