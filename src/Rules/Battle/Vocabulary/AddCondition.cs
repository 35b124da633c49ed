/*
 * Numbers the events that can fill an awakening gauge from 1, so a default value of 0 matches none
 * of them.
 */
namespace VEM.Rules.Battle;

/// <summary>What fills an awakening gauge.</summary>
public enum AddCondition
{
    NormalAttack = 1,
    ChargeAttack = 2,
    ExSkill1 = 3,
    ExSkill2 = 4,
    Damage = 5,
    RumbleWin = 6,
    AllyTypeUseEx1 = 7,
    AllyTypeUseEx2 = 8,
    AllyRaceUseEx1 = 9,
    AllyRaceUseEx2 = 10,
    /// <summary>
    /// The one Ex2 condition without an Ex1 counterpart.
    /// </summary>
    AllyRightEx2 = 11,
    AllyNormalAttack = 12,
    AllyChargeAttack = 13,
    AllyRushMultiple = 14,
    EnemyStun = 15,
    UnisonAttack = 16,
    AllyAffiliatUseEx1 = 17,
    AllyAffiliatUseEx2 = 18,
    AllyCriticalNormalAttack = 19,
    AllySpecifiedRaceUseEx1 = 20,
    AllySpecifiedRaceUseEx2 = 21,
}
