/*
 * Groups three enums that classify status conditions. Their members are numbered from 0 by
 * position, so inserting or reordering one changes the values after it.
 */
namespace VEM.Rules.Battle.Legacy;

/// <summary>How status conditions are sorted and stacked.</summary>
public static class StatusConditionConstants
{
    public enum BuffDebuffType
    {
        Buff,
        Debuff,
        Lock,
        System,
        Passive,
    }

    public enum DuplicationType
    {
        Duplication,
        NotDuplication,
        AddTurn,
    }

    public enum TargetBuffDebuffType
    {
        None,
        Buff,
        Debuff,
        BuffAndDebuff,
    }
}
