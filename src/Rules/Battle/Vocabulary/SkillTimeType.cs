namespace VEM.Rules.Battle;

/// <summary>What the time of a lasting effect counts: count ticks, actions of its bearer, actions of its placer, or actions of its bearer after the one under way.</summary>
public enum SkillTimeType
{
    CT = 0,
    SelfAction = 1,
    TargetAction = 2,
    SelfActionNotTimeLine0 = 3,
}
