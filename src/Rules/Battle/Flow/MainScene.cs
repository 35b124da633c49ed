namespace VEM.Rules.Battle;

/// <summary>Where the main loop stands. The screen follows it to show and hide its panels.</summary>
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
