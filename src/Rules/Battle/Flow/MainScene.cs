namespace VEM.Rules.Battle;

/// <summary>The states of the main loop. The screen shows and hides its panels according to them.</summary>
public enum MainScene
{
    Initialize,
    WaveInitialize,
    WaveInitializeWait,
    BossEffect,
    BossEffectWait,
    StartQTE,
    UpdateQTE,

    MoveStart,
    Move,
    ActionCommand,
    ActionCommandWait,
    Attack,
    AttackAction,
    Rumble,
    RumbleWait,
    UnisonWait,
    ChargeWait,
    ActionEnd,
    KnockBack,
    KnockBackWait,

    BossSpSkillWarning,
    BossSpSkillWarningWait,
    BossSpSkill,
    BossSpSkillWait,
    BossSpSkillEndWait,

    WaveEnd,
    WaveChange,
    DamageAttackTimeOverEffect,
    TutorialSaveWait,
    End,
}
