namespace VEM.Rules.Battle;

/// <summary>A side's barrier. It stops whole hits, until it has taken its number of them or its HP are gone.</summary>
public sealed class BarrierSkillData
{
    internal BarrierSkillData(ZORBattleSkillData effect, ZORBattleNote note, IEnumerable<BattleStartSkillDatumEntity> skills)
    {
        (Type, Time, Note) = (effect.Type, effect.TimeMax, note);
        Value = MaxValue = Type == SkillType.HPBarrier ? Share.Ceiling(effect.SkillValue1, note.MaxHP) : effect.SkillValue1;
        Counter = Type.HasFollowUp ? ZORBattleSkillData.After(Type, skills) : null;
    }

    public SkillType Type { get; }

    /// <summary>Its value is HP, not a number of hits.</summary>
    public bool IsHpBarrier => Type is SkillType.HPBarrier or SkillType.HPBarrierValue;
    public long Value { get; internal set; }
    public long MaxValue { get; }

    /// <summary>The count ticks that are left.</summary>
    public int Time { get; internal set; }

    /// <summary>Who raised it, and so strikes its counters.</summary>
    internal ZORBattleNote Note { get; }

    /// <summary>The rest of the skill that raised it, made afresh for every hit that it stops.</summary>
    internal IEnumerable<ZORBattleSkillData>? Counter { get; }

    internal static bool IsRaisedBy(SkillType type) =>
        type
            is SkillType.Barrier
                or SkillType.HPBarrier
                or SkillType.HPBarrierValue
                or SkillType.CounterBarrier
                or SkillType.SisterCounterBarrier;
}
