using static VEM.Rules.Battle.AddCondition;

namespace VEM.Rules.Battle;

/// <summary>
/// A unit's awakening gauge. Actions fill it. When it is full, the unit awakens the next time that the timeline starts. Then the gauge
/// drains, and when it is empty, the awakening ends in the same way.
/// </summary>
public sealed partial class ZORBattleSpecificSkillData
{
    readonly Fight fight;
    readonly ZORBattleNote note;
    int turnsAwake;
    int ticksAwake;

    internal ZORBattleSpecificSkillData(Fight fight, ZORBattleNote note)
    {
        this.fight = fight;
        this.note = note;
        Data = note.UnitData.SpecificGaugeData;
        (NowGauge, MaxGauge) = (Data.init_gauge_count, Data.gauge_count);
    }

    public BattleStartSpecificGaugeData Data { get; }

    /// <summary>Can be below 0 or above the maximum until the timeline starts again.</summary>
    public int NowGauge { get; private set; }

    /// <summary>0 for a unit without a gauge, or whose gauge is used up for good.</summary>
    public int MaxGauge { get; private set; }
    public bool IsAwakening { get; private set; }
    public int AwakeCount { get; private set; }

    /// <param name="user">The ally that has used a skill, for conditions about the user.</param>
    internal void CheckAddCondition(AddCondition condition, ZORBattleNote? user = null)
    {
        if (MaxGauge == 0 || IsAwakening)
            return;
        foreach (var rule in Data.increase)
        {
            if (rule.condition_type != (int)condition || (user != null && !Counts(rule, user)))
                continue;
            NowGauge += rule.value;
            fight.Listener?.Ran(condition);
        }
    }

    /// <summary>Raises a condition once for each of its rules. With a count, only rules whose period divides it are included.</summary>
    internal void CheckAddConditionPerRule(AddCondition condition, int? count = null)
    {
        foreach (var rule in Data.increase)
            if (rule.condition_type == (int)condition && (count == null || IntegerMath.IsNth(count.Value, rule.condition_value)))
                CheckAddCondition(condition);
    }

    internal void AddGauge(int points)
    {
        if (!IsAwakening)
            NowGauge = Math.Min(NowGauge + points, MaxGauge);
    }

    internal void CheckSubCondition(SubCondition condition)
    {
        if (!IsAwakening)
            return;
        int? count = condition switch
        {
            SubCondition.Turn => ++turnsAwake,
            SubCondition.Ct => ++ticksAwake,
            _ => null,
        };
        foreach (var rule in Data.decrease)
        {
            if (rule.condition_type != (int)condition || (count != null && !IntegerMath.IsNth(count.Value, rule.condition_value)))
                continue;
            NowGauge -= rule.value;
            fight.Listener?.Ran(condition);
        }
    }

    /// <summary>Starts or ends the awakening if it is due. Returns whether the unit has just awakened.</summary>
    internal bool CheckTurnStart()
    {
        if (IsAwakening && NowGauge < 1)
            ReleaseAwake();
        else if (!IsAwakening && MaxGauge != 0 && NowGauge >= MaxGauge)
        {
            Awaken();
            return true;
        }
        return false;
    }

    bool Counts(BattleStartSpecificGauge rule, ZORBattleNote user) =>
        (AddCondition)rule.condition_type switch
        {
            AllyTypeUseEx1 or AllyTypeUseEx2 => user.CheckAttribute(note.UnitData.AttrType),
            AllyRaceUseEx1 or AllyRaceUseEx2 => user.CheckRace(note.UnitData.Camp),
            AllyAffiliatUseEx1 or AllyAffiliatUseEx2 => user.CheckAffiliation(note.UnitData.Affiliation),
            AllySpecifiedRaceUseEx1 or AllySpecifiedRaceUseEx2 => user.IsAny(Trait.Race, rule.condition_value),
            AllyRightEx2 => user.LaneId == note.LaneId + 1,
            _ => true,
        };
}
