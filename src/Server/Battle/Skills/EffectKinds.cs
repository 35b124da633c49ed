using VEM.Rules.Battle;
using static VEM.Rules.Battle.SkillType;

namespace VEM.Server;

/// <summary>What an effect's kind decides for a row that says nothing.</summary>
public static class EffectKinds
{
    internal static Term<Target> Owner { get; } = Term<Target>.Parse("Self");
    internal static Term<Target> Opponent { get; } = Term<Target>.Parse("EnemySingle");

    public static EffectType FamilyOf(SkillType type) => (EffectType)(((int)type < 10000 ? (int)type : (int)type / 100) / 100);

    public static bool IsOverwrite(SkillType type) =>
        type is OverWrite or OverWriteInApply or IndividualOverWrite or IndividualOverWriteInApply;

    /// <summary>The effects after it are not run with the skill: they are what it fires.</summary>
    public static bool FiresTheRest(SkillType type) => type is HitBuff or HitBuffB or CounterBarrier or SisterCounterBarrier or SetBombNote;

    /// <summary>It stays on a unit or a side, and so has a time.</summary>
    public static bool Lasts(SkillType type) =>
        type switch
        {
            HpContinuationRecovery
            or HpContinuationRecoveryTypeRace
            or HpContinuationRecoveryTypeType
            or ModeChange
            or ModeChangeB
            or SetBombNote => true,
            ForceStun or ExUp or TeamHpRecoverySister or SisterStunGaugeDown => false,
            _ => FamilyOf(type) is not (EffectType.Damage or EffectType.Move or EffectType.Recover or EffectType.Release),
        };

    /// <summary>It is meant for the other side.</summary>
    public static bool IsHostile(SkillType type) =>
        type switch
        {
            Parasuicide or ParasuicideMaxHpRate => false,
            BuffRelease or SpecifyBuffRelease or TargetExSkkillRelease or BuffSteal or BarrierBrake or DebuffTimeUp or SetBombNote => true,
            ExGaugeDrain or ExGaugeDrainType or ExGaugeDrainAffiliatCount or ExGaugeDrainAtk or ExGaugeDrainStunGauge => true,
            StunTimeUp or StunGaugeDown or RumbleStunTimeUp or SisterStunGaugeDown => true,
            _ => FamilyOf(type) is EffectType.Damage or EffectType.Move or EffectType.Debuff or EffectType.BadStatus,
        };
}
