namespace VEM.Network.Domain;

/// <summary>One fighter: a character, a sister or an enemy.</summary>
public class BattleStartUnitListEntity
{
    public string unit_key = "";
    public int unit_id;
    public int unit_illust_id;
    public int unit_voice_id;
    public int unit_view_type;
    public int assist_voice_id;
    public string character_name = "";
    public string unit_name = "";
    public int attr_type;
    public int attack_type;
    public int camp;
    public int role;
    public int TeamHteam_hpp;
    public int hp;
    public int init_ex_gauge;
    public int max_ex_gauge;
    public int ex_gauge_rate;

    /// <summary>The range for the first position on the timeline.</summary>
    public int init_position_min;
    public int init_position_max;

    /// <summary>The range for the position on the timeline after an action.</summary>
    public int min_wt;
    public int max_wt;
    public int attack;

    /// <summary>Per 10,000.</summary>
    public int critical;
    public int charge_wt;
    public int charge_ex_gauge_rate;
    public int charge_attack_ex_gauge_rate;
    public int size;
    public int weight;
    public int down_recovery_turn;
    public int down_recovery_type;
    public int rumble_lose_wt;
    public int ai_type;

    /// <summary>1 the player's, 2 boss, 3 enemy, 4 special boss.</summary>
    public int unit_type;
    public int parts_pattern_id;
    public int skill_cost;
    public int affiliation;
    public int rumble_win_wt;
    public BattleStartWeakGaugeData[] weak_gauge_data_list = [];
    public BattleStartSkillDatumEntity[] skill_data = [];
    public BattleStartResistData resist_data = new();

    /// <summary>Null for a fighter that never awakens.</summary>
    public BattleStartSpecificGaugeData? specific_gauge_data;
}

public class BattleStartResistData : UnitResistData;
