/*
 * Describes the gauge that a fighter holds in specific_gauge_data. That reference is null for
 * fighters that never awaken, so test it before reading anything here.
 */
namespace VEM.Network.Domain;

/// <summary>A fighter's awakening gauge.</summary>
public class BattleStartSpecificGaugeData
{
    public string specific_name = "";
    public string specific_detail = "";
    public int init_gauge_count;
    public int gauge_count;
    public int icon_id;
    public int resume_type;
    public int resume_value;
    public int trans_cumulative_effect_type;
    public int trans_cumulative_effect_value_1;
    public int trans_cumulative_effect_value_2;
    public int trans_cumulative_effect_value_3;
    public BattleStartSpecificEffect[] effect_list = [];
    public BattleStartSpecificGauge[] increase = [];
    public BattleStartSpecificGauge[] decrease = [];
}

public class BattleStartSpecificEffect
{
    public int effect_type;
    public int effect_value_1;
    public int effect_value_2;
}

/// <summary>
/// The rows of increase and decrease share this type and carry no direction, so a row taken out of
/// its array no longer shows which way it moves the gauge.
/// </summary>
public class BattleStartSpecificGauge
{
    public int condition_type;
    public int condition_value;
    public int value;
}
