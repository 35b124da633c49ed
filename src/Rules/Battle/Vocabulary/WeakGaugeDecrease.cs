namespace VEM.Rules.Battle;

/// <summary>What lowers a weak gauge. "Type" is the attribute. The rules that end in "Value" subtract a fixed amount.</summary>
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
