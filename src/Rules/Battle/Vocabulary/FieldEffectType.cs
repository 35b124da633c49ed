/*
 * Numbers the changes a field effect can make; 0 is no member, so a default value names none.
 */
namespace VEM.Rules.Battle;

/// <summary>What a field effect changes.</summary>
public enum FieldEffectType
{
    NoteMoveRate = 1,
    ExSkillCoolTime = 2,
    ExRateCtUp = 3,
    BaseAtkDown = 4,
    NotStunDamageCutKBDown = 5,
    NormalAttackExGaugeDown = 6,
    CtIncreasedUpperLimit = 7,
    DamageCut = 8,
    /// <summary>
    /// The numbers jump from 8 to 1000 here, so they can't index an array directly.
    /// </summary>
    UnisonEffect = 1000,
    NebulaRate = 1001,
    ChargeDamageUp = 1002,
    StunDamageUpKBUp = 1003,
    ExGaugeUp = 1004,
    AddSubExGauge = 1005,
}
