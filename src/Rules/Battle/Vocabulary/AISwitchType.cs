namespace VEM.Rules.Battle;

/// <summary>The conditions that select a pattern or an action of an AI table.</summary>
public enum AISwitchType
{
    None = 0,
    Down = 1,
    CT = 2,
    Turn = 3,
    UnitHP = 4,
    TeamHP = 5,
    SkillGauge = 6,
    Skill = 7,
    Buff = 8,
    Debuff = 9,
    BadStatus = 10,
    TeamUnitHPUnder = 11,
    TeamUnitDownOver = 12,
    TeamUnitBadStatusOver = 13,
    NoteCondition = 14,
    StunGaugeUnder5 = 15,
    Barrier = 16,
    EnemyTeamHPUnder = 17,
    EnemyNoteUnder = 18,
    EnemyBuff = 19,
}
