/*
 * Describes the weak gauges in weak_gauge_data_list of a fighter, which is an array, so one boss
 * can have several. Each gauge owns separate lists for its triggers, decreases, coefficients and
 * techniques, all empty until filled.
 */
namespace VEM.Network.Domain;

/// <summary>One weak gauge of a boss: when it appears, what lowers it, and what happens afterwards.</summary>
public class BattleStartWeakGaugeData
{
    public int weak_gauge_id;
    public int weak_skill_id;
    public int special_skill_id;
    public string detail = "";
    public long gauge_count;
    public int gauge_recovery_time;
    public BattleStartWeakGaugeTrigger[] trigger = [];
    public BattleStartWeakGaugeDecrease[] decrease = [];
    public BattleStartWeakGaugeDecreaseCoefficient[] decrease_coefficient = [];
    public BattleStartWeakGaugeTechnique[] great_technique_trigger = [];
    public int decrease_limit;
}

public class BattleStartWeakGaugeTrigger
{
    public int warning_trigger_type;
    /// <summary>
    /// These three values are long, like gauge_count and the team HP of a wave. Copying them into
    /// an int would lose anything above 2,147,483,647, whereas the decrease values below are plain
    /// int.
    /// </summary>
    public long warning_trigger_value_1;
    public long warning_trigger_value_2;
    public long warning_trigger_value_3;
}

public class BattleStartWeakGaugeDecrease
{
    public int decrease_type;
    public int decrease_value_1;
    public int decrease_value_2;
    public int decrease_value_3;
    public int decrease_count;
}

public class BattleStartWeakGaugeDecreaseCoefficient
{
    public int decrease_coefficient_type;
    public int decrease_coefficient_value_1;
}

public class BattleStartWeakGaugeTechnique
{
    public int great_technique_trigger_type;
    public int great_technique_trigger_value_1;
}
