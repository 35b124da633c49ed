/*
 * Numbers the conditions for enemy abilities from 1 to 26 without gaps; 0 is no member, so a
 * default value names no trigger.
 */
namespace VEM.Rules.Battle;

/// <summary>When an enemy's ability is triggered.</summary>
public enum TriggerType
{
    StartCTAfter = 1,
    TeamHPUnder = 2,
    AllyTurnOver = 3,
    AllyTurn = 4,
    Rush = 5,
    StunGaugeUnder = 6,
    AllyStunRecovery = 7,
    NormalAttack = 8,
    EnemyRushCount = 9,
    EveryCT = 10,
    EveryEnemyRush = 11,
    /// <summary>
    /// Counterparts aren't adjacent: this is 12, but TeamHPUnder is 2, so a range of numbers
    /// doesn't select related triggers.
    /// </summary>
    TeamHPOver = 12,
    StunGaugeOver = 13,
    AllyStun = 14,
    AllyNotePosition = 15,
    AllyNormalDamage = 16,
    AllySkillDamage = 17,
    StartCT = 18,
    StartCTTurnEnd = 19,
    AllyBadStatus = 20,
    AllyNotBadStatus = 21,
    EnemyWithouttDamageSkill = 22,
    AllyNotStun = 23,
    ActiveWeakGauge = 24,
    AllyStunMember = 25,
    AllyStunLane = 26,
}
