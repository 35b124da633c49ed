namespace VEM.Rules.Battle;

/// <summary>
/// What the time of a lasting effect counts: count ticks, actions of its target, actions of the note that placed it, or actions of its
/// target after the current one.
/// </summary>
public enum SkillTimeType
{
    CT = 0,
    SelfAction = 1,
    TargetAction = 2,
    SelfActionNotTimeLine0 = 3,
}
