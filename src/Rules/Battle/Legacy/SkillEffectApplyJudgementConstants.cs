/*
 * Names the rules that decide whether an efficacy applies.
 */
namespace VEM.Rules.Battle.Legacy;

/// <summary>The rules for when an efficacy applies to a target.</summary>
public static class SkillEffectApplyJudgementConstants
{
    /// <summary>
    /// Cast from apply_type. Members count up from 0 to TargetDebuff at 15, then the Equip rules
    /// restart at 100.
    /// </summary>
    public enum Type
    {
        None,
        Any,
        AllyHpOver,
        AllyHpUnder,
        EnemyHpOver,
        EnemyHpUnder,
        SelfHpOver,
        SelfHpUnder,
        TargetHpOver,
        TargetHpUnder,
        TargetType,
        TargetCtOver,
        TargetVtUnder,
        TargetDown,
        TargetNotDown,
        TargetDebuff,
        EquipNormalAttackCritical = 100,
        EquipType,
        EquipRace,
        EquipAttackType,
    }
}
