namespace VEM.Network.Domain;

/// <summary>One skill of a character or an enemy.</summary>
public class SkillEntity
{
    /// <summary>1 EX skill, 2 unison skill, 3 sister skill; enemies also have 5 (characteristic) and 10 (special skill).</summary>
    public int skill_data_type;
    public int skill_id;
    public string skill_name = "";
    public string skill_detail = "";
    public int icon_id;
    public int lv;
    public int max_lv;

    /// <summary>9999 uses the whole gauge.</summary>
    public int cost_ex_gauge;
    public int is_unlock;
    public string unlock_condition = "";
    public string specific_skill_name = "";

    /// <summary>Empty for a skill without an awakened form.</summary>
    public string specific_skill_detail = "";
    public int specific_skill_cost_ex_gauge;
    public string enemy_special_skill_trigger_text = "";
    public string enemy_weak_gauge_decrease_condition_text = "";
}

/// <summary>A character's awakening gauge; characters without one have neither name nor detail.</summary>
public class SpecificGaugeDataEntity
{
    public string? specific_name;
    public string? specific_detail;
    public int icon_id;
}
