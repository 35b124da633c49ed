namespace VEM.Rules.Battle;

/// <summary>A team's regeneration. It heals each time the remaining time is a multiple of its cycle.</summary>
public sealed class RegeneSkillData(ZORBattleSkillData effect, long value)
{
    public long Value { get; private set; } = value;

    /// <summary>How much more each heal restores than the previous one.</summary>
    public long Rise { get; init; }
    public int Cycle { get; } = effect.SkillValue4;
    public int Time { get; internal set; } = effect.TimeMax;

    internal void Grow() => Value += Rise;
}
