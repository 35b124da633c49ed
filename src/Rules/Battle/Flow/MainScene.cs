namespace VEM.Rules.Battle;

/// <summary>Where the main loop stands. In a state whose name ends in "Wait" it waits for the stage, or for a short pause.</summary>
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
