using System.Collections.Frozen;
using static VEM.Rules.Battle.SkillType;

namespace VEM.Rules.Battle;

/// <summary>The groups of skill types and targets that the rules distinguish, by their hundreds or by a part of their names.</summary>
public static class SkillFamilies
{
    internal static readonly FrozenSet<SkillType> AttackUps = NoPassives("AtkUp");
    internal static readonly FrozenSet<SkillType> CriticalUps = NoPassives("CrtUp");
    internal static readonly FrozenSet<SkillType> CriticalDamageUps = NoPassives("CriticalDamageUp");
    internal static readonly FrozenSet<SkillType> UnisonDamageUps = NoPassives("UnisonDamageRateUp");
    internal static readonly FrozenSet<SkillType> DamageUps = NoPassives("DmgUp");
    internal static readonly FrozenSet<SkillType> DamageDowns = NoPassives("DamageDown");
    internal static readonly FrozenSet<SkillType> AboutAttack = Named<SkillType>("Atk");
    internal static readonly FrozenSet<SkillType> AboutHp = Named<SkillType>("Hp");

    /// <summary>The types that <see cref="SpecifyBuffRelease"/> removes for its values 1 to 6.</summary>
    internal static readonly IReadOnlyList<FrozenSet<SkillType>> ReleasableKinds =
    [
        AboutAttack,
        .. new[] { "Crt", "Spd", "Wait", "DamageDown", "Resistance" }.Select(Named<SkillType>),
    ];

    static readonly FrozenSet<Target> selfTargets = Named<Target>("Self");
    static readonly FrozenSet<Target> allyTargets = Named<Target>("Ally");
    static readonly FrozenSet<Target> enemyTargets = Named<Target>("Enemy");

    extension(SkillType type)
    {
        public EffectType Family => (EffectType)(((int)type < 10_000 ? (int)type : (int)type / 100) / 100);

        /// <summary>Whether it is a debuff or a bad status.</summary>
        public bool IsAffliction => type.Family is EffectType.Debuff or EffectType.BadStatus;

        public bool IsOverwrite => type is OverWrite or OverWriteInApply or IndividualOverWrite or IndividualOverWriteInApply;

        /// <summary>Whether the following effects of its skill don't run with it, but when it is triggered later.</summary>
        public bool HasFollowUp => type is HitBuff or HitBuffB or CounterBarrier or SisterCounterBarrier or SetBombNote or Sequel;

        internal bool IsCostDown => type is ExCostDown or ExCostDownValue or (>= ExCostDownValueType and <= ExCostDownRateRace);

        /// <summary>Whether a note with <see cref="SupprProvocation"/> redirects it from its allies to itself.</summary>
        internal bool IsDrawnByTaunt => type.IsAffliction || type.Family is EffectType.Damage or EffectType.Move or EffectType.Release;
    }

    extension(Target target)
    {
        public bool NamesOwnSide => selfTargets.Contains(target) || allyTargets.Contains(target);
        public bool NamesEnemy => enemyTargets.Contains(target);
    }

    static FrozenSet<SkillType> NoPassives(string fragment) => Named<SkillType>(fragment).Except(Named<SkillType>("Passive")).ToFrozenSet();

    static FrozenSet<T> Named<T>(string fragment)
        where T : struct, Enum => Enum.GetValues<T>().Where(value => value.ToString().Contains(fragment)).ToFrozenSet();
}
