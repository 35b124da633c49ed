namespace VEM.Rules.Battle;

/// <summary>A team's barrier. It blocks complete hits, until it has blocked a number of them or its HP are used up.</summary>
public sealed class BarrierSkillData
{
    internal BarrierSkillData(ZORBattleSkillData effect, ZORBattleNote note, IEnumerable<BattleStartSkillDatumEntity> skills)
    {
        Type = effect.Type;
        Time = effect.TimeMax;
        Note = note;
        Value = MaxValue = Type == SkillType.HPBarrier ? PerTenThousand.Ceiling(effect.SkillValue1, note.MaxHP) : effect.SkillValue1;
        Counter = Type.HasFollowUp ? ZORBattleSkillData.After(Type, skills) : null;
    }

    public SkillType Type { get; }

    /// <summary>Whether its value is HP, and not a number of hits.</summary>
    public bool IsHpBarrier => Type is SkillType.HPBarrier or SkillType.HPBarrierValue;
    public long Value { get; internal set; }
    public long MaxValue { get; }

    /// <summary>The remaining count ticks.</summary>
    public int Time { get; internal set; }

    /// <summary>The note that raised it. Its counterattacks come from there.</summary>
    internal ZORBattleNote Note { get; }

    /// <summary>The rest of the skill that raised it. It runs again for every hit that the barrier blocks.</summary>
    internal IEnumerable<ZORBattleSkillData>? Counter { get; }

    internal static bool IsBarrier(SkillType type) =>
        type
            is SkillType.Barrier
                or SkillType.HPBarrier
                or SkillType.HPBarrierValue
                or SkillType.CounterBarrier
                or SkillType.SisterCounterBarrier;
}
