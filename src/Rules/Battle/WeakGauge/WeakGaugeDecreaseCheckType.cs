namespace VEM.Rules.Battle;

/// <summary>The kinds of blows that can lower a weak gauge.</summary>
enum WeakGaugeDecreaseCheckType
{
    NormalDamage = 1,
    Skill = 2,
    Unison = 3,
    SlipDamage = 6,

    /// <summary>The attack itself, whatever its damage.</summary>
    AttackActionCount = 8,
}
