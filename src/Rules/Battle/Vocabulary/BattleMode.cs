namespace VEM.Rules.Battle;

/// <summary>
/// How a battle is won. In 4 and 6 the enemies don't move, in 5 each has its own HP, and in 6 and 7 only the damage counts.
/// </summary>
public enum BattleMode
{
    None = 0,
    Normal = 1,
    Boss = 2,
    OnlyBoss = 3,
    DamageAttack = 4,
    DefeatAttack = 5,
    DamageChallengeAtMode = 6,
    DamageChallenge = 7,
}
