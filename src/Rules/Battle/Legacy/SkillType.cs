/*
 * Numbers kinds of skill; 6 to 8 are skipped, so Sp is 10.
 */
namespace VEM.Rules.Battle.Legacy;

public enum SkillType
{
    None,
    EX,
    Unison,
    Sister,
    EquipAbility,
    Characteristic,
    WeakGauge = 9,
    Sp,
}
