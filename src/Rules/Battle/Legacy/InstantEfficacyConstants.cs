/*
 * Names the immediate efficacies with their targets, triggers and broad kinds. EfficacyParameter
 * casts raw numbers of the battle set-up to Type and TargetType, so their values must match that
 * data.
 */
namespace VEM.Rules.Battle.Legacy;

/// <summary>The kinds of immediate efficacies, and their targets.</summary>
public static class InstantEfficacyConstants
{
    public const int RecoveryValidityRateFraction = 100;

    /// <summary>
    /// The hundreds form groups, and members without a number count on from the one above: AtkUp is
    /// 300, so Aura is 305. SkillEfficacyBaseData relies on this, as it negates the first value of
    /// the 400 group, AtkDown to DamageUp. A new member belongs at the end of its group, or it
    /// renumbers the others.
    /// </summary>
    public enum Type
    {
        GrantStatusCondition,
        ReleaseStatusCondition_Type,
        ReleaseStatusCondition_ID,
        RecoveryUnitHP,
        RecoveryTeamHP,
        AddCT,
        AddRush,
        AbsorptionAttack,
        Attack = 100,
        MultiAttack,
        HpDrainAttack,
        MaxHpRateAttack,
        CurrentHpRateAttack,
        KnockBack = 200,
        NoteMove,
        AtkUp = 300,
        CrtUp,
        SpdUp,
        WaitUp,
        DamageDown,
        Aura,
        DamageDrain,
        DamageReflection,
        Barrier,
        Provocation,
        AllResistance,
        PoisonResistance,
        ParalysisResistance,
        PanicResistance,
        AtrophyResistance,
        SealedResistance,
        Aura2,
        AtkDown = 400,
        CrtDown,
        SpdDown,
        WaitDown,
        DamageUp,
        Poison = 500,
        Paralysis,
        Panic,
        Atrophy,
        Sealed,
        ChargeSealed,
        UnisonSealed,
        UnitHpRecovery = 600,
        TeamHpRecovery,
        UnitHpContinuationRecovery,
        DebuffRelease = 700,
        BuffRelease,
        ExGaugeDrain,
        PassiveExUp = 900,
        PassiveUnisonRambleOnlyDamage,
        PassiveDownBuffRelese,
    }

    /// <summary>
    /// Numbered by position from 0, so EnemySingle is 2; add new targets only at the end.
    /// </summary>
    public enum TargetType
    {
        None,
        Self,
        EnemySingle,
        AllyAll,
        EnemyAll,
        Attacker,
        Defender,
        Unison,
        AllyHpOver,
        AllyHpUnder,
        AllyAtkOver,
        AllyAtkUnder,
        AllySpdOver,
        AllySpdUnder,
        EnemyHpOver,
        EnemyHpUnder,
        EnemyAtkOver,
        EnemyAtkUnder,
        EnemySpdOver,
        EnemySpdUnder,
        EnemyNoteNear,
        EnemyNoteAdjacent,
        AllyTargetLane2,
    }

    public enum TriggerType
    {
        None,
        CT,
        Turn,
    }

    public enum Kind
    {
        None,
        Attack,
        Recovery,
        Support,
    }
}
