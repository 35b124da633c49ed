namespace VEM.Rules.Battle;

/// <summary>A side's regeneration: it heals by a value whenever the time left is a multiple of its cycle.</summary>
public sealed class RegeneSkillData(ZORBattleSkillData effect, long value)
{
    public long Value { get; private set; } = value;

    /// <summary>How much more each heal gives than the one before it.</summary>
    public long Rise { get; init; }
    public int Cycle { get; } = effect.SkillValue4;
    public int Time { get; internal set; } = effect.TimeMax;

    internal void Grow() => Value += Rise;
}
