/*
 * Names the lasting efficacies, their targets and the unit values they change. No member has an
 * explicit number, so each gets its value from its position, and inserting one shifts those after
 * it.
 */
namespace VEM.Rules.Battle.Legacy;

/// <summary>The kinds of lasting efficacies.</summary>
public static class DurationEfficacyConstants
{
    public enum Type
    {
        None,
        AttackAddition,
        CriticalAddition,
        ReceiveDamageCorrectAddition,
        SendDamageCorrectAddition,
        DamageOverTime,
        Paralysis,
        Poison,
        SpeedAddition,
        WeightAddition,
        AuraAddition,
        DamageDrain,
        DamageRefract,
        Barrier,
        Provocation,
        Panic,
        Atrophy,
        SkillSealed,
        ChargeSealed,
        UnisonSealed,
        RecoveryUnitHpOverTime,
        PassiveSkillUp,
        PassiveUnisonRambleOnlyDamage,
        PassiveDownBuff,
        Aura2Addition,
    }

    public enum TargetType
    {
        None,
        Self,
    }

    /// <summary>
    /// Has no None: Attack is 0, so an unset value reads as Attack.
    /// </summary>
    public enum UnitParameterAdditionType
    {
        Attack,
        Critical,
        Speed,
        Weight,
        ReceiveDamageRate,
        SendDamageRate,
        Aura,
        Barrier,
        Provocation,
        Atrophy,
        SkillSealed,
        ChargeSealed,
        UnisonSealed,
        Aura2,
    }
}
