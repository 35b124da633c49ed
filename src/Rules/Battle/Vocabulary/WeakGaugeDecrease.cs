namespace VEM.Rules.Battle;

/// <summary>What wears a weak gauge down. "Type" is the attribute; the rules that end in "Value" take a flat amount.</summary>
public enum WeakGaugeDecrease
{
    DamageType = 1,
    DamageRace = 2,
    DamageAttackType = 3,
    NormalDamageType = 4,
    NormalDamageRace = 5,
    NormalDamageAttackType = 6,
    SkillDamageType = 7,
    SkillDamageRace = 8,
    SkillDamageAttackType = 9,
    UnisonDamage = 10,
    AttackCount = 11,
    KnockBack = 12,
    Poison = 13,
    Burn = 14,
    TargetBadStatusTime = 15,
    DamageTypeValue = 16,
    DamageRaceValue = 17,
    DamageAttackTypeValue = 18,
}
