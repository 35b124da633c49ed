using VEM.Rules.Battle;
using static VEM.Rules.Battle.SkillType;

namespace VEM.Server;

/// <summary>What an effect's kind decides for a row that says nothing.</summary>
static class EffectKinds
{
    public static Term<Target> Owner { get; } = Term<Target>.Parse("Self");
    public static Term<Target> Opponent { get; } = Term<Target>.Parse("EnemySingle");

    /// <summary>It stays on a unit or a side, and so has a time.</summary>
    public static bool Lasts(SkillType type) =>
        type switch
        {
            HpContinuationRecovery
            or HpContinuationRecoveryTypeRace
            or HpContinuationRecoveryTypeType
            or HpContinuationRecoveryRise
            or ModeChange
            or ModeChangeB
            or SetBombNote => true,
            ForceStun or ExUp or TeamHpRecoverySister or SisterStunGaugeDown => false,
            _ => type.Family is not (EffectType.Damage or EffectType.Move or EffectType.Recover or EffectType.Release),
        };

    /// <summary>It is meant for the other side.</summary>
    public static bool IsHostile(SkillType type) =>
        type switch
        {
            Parasuicide or ParasuicideMaxHpRate => false,
            BuffRelease or SpecifyBuffRelease or TargetExSkkillRelease or BuffSteal or BarrierBrake or DebuffTimeUp or SetBombNote => true,
            ExGaugeDrain or ExGaugeDrainType or ExGaugeDrainAffiliatCount or ExGaugeDrainAtk or ExGaugeDrainStunGauge => true,
            StunTimeUp or StunGaugeDown or WeakGaugeDown or RumbleStunTimeUp or SisterStunGaugeDown => true,
            _ => type.Family is EffectType.Damage or EffectType.Move or EffectType.Debuff or EffectType.BadStatus,
        };
}
