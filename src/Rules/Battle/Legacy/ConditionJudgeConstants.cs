/*
 * Names the condition kinds, targets and comparisons of efficacies.
 */
namespace VEM.Rules.Battle.Legacy;

/// <summary>The conditions of efficacies.</summary>
public static class ConditionJudgeConstants
{
    public const int HPRateFraction = 100;

    public enum Type
    {
        None,
        Probability,
        UnitHP,
        TeamHP,
        EXValue,
    }

    /// <summary>
    /// EfficacyParameter casts effect_target_type to this, so the order of the members is part of
    /// the data format.
    /// </summary>
    public enum TargetType
    {
        None,
        Self,
        Individual,
        OwnerTeam,
        TargetTeam,
    }

    public enum ValueRangeType
    {
        OrMore,
        OrUnder,
    }
}
