using VEM.Rules.Battle;
using static VEM.Rules.Battle.SkillType;

namespace VEM.Server;

/// <summary>The defaults that depend on the type of an effect.</summary>
static class EffectKinds
{
    public static Term<Target> Owner { get; } = Term<Target>.Parse("Self");
    public static Term<Target> Opponent { get; } = Term<Target>.Parse("EnemySingle");

    /// <summary>Whether it stays on a unit or a team, and therefore has a duration.</summary>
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

    /// <summary>Whether it is meant for the enemy team.</summary>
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
