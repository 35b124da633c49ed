namespace VEM.Rules.Battle;

/// <summary>The kind of blow that a weak gauge is told of.</summary>
enum WeakGaugeDecreaseCheckType
{
    NormalDamage = 1,
    Skill = 2,
    Unison = 3,
    SlipDamage = 6,

    /// <summary>The attack as such, whatever its damage.</summary>
    AttackActionCount = 8,
}
