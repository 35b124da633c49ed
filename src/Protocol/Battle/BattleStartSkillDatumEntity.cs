/*
 * Holds one skill of a fighter, as listed in skill_data of BattleStartUnitListEntity. The skill
 * owns one trigger, an array of effects and an array of gauge rows, all plain public fields
 * without logic or checks. Strings, arrays and the trigger start out non-null, so a new object can
 * be read at once.
 */
namespace VEM.Network.Domain;

public class BattleStartSkillDatumEntity
{
    public int m_skill_id;

    /// <summary>Above 0 for a skill of the awakening gauge.</summary>
    public int skill_id;
    public int weak_skill_id;
    public int special_skill_id;

    /// <summary>
    /// 1 EX, 4 and 11 equipment, 5 enemy, 6 sister's support, 7 sister's active, 8 awakened EX, 9 weak gauge, 10 its special.
    /// </summary>
    public int skill_data_type;
    public int sister_skill_type;
    public string skill_name = "";
    public int icon_id;
    public int lv;
    public int max_lv;
    public int cost_ex_gauge;
    public int is_unlock;
    public string unlock_condition = "";
    public string detail = "";
    public string effect_id_main = "";
    /// <summary>
    /// An unfilled trigger is still an object, with type 0, so its absence can't be detected by a
    /// null test on a new skill.
    /// </summary>
    public BattleStartTriggerEntity trigger = new();
    public BattleStartSkillEffectEntity[] skill_effect = [];
    public BattleSisterSkillGauge[] increase = [];
    public int cool_time;
}

public class BattleStartTriggerEntity
{
    public int type;
    public int rate;
    public int value_1;
    public int value_2;
    public int value_3;
}

/// <summary>
/// A skill with two effects has two of these rows, each with its own target, time and apply fields,
/// so read them per row and not once per skill.
/// </summary>
public class BattleStartSkillEffectEntity
{
    public int effect_type;
    public int effect_value_1;
    public int effect_value_2;
    public int effect_value_3;
    public int effect_value_4;
    public int effect_value_5;
    public int effect_time_type;
    public int effect_time;
    public int effect_target_type;
    public int effect_target_value;
    public int effect_target_value_2;
    public int effect_target_value_3;
    public int effect_id;
    public int apply_type;
    public int apply_rate;
    public int apply_value_1;
    public int apply_value_2;
    public int apply_value_3;
}

/// <summary>What fills the gauge of a sister's skill.</summary>
public class BattleSisterSkillGauge
{
    public int condition_type;
    public int condition_value;
    public int value_1;
    public int value_2;
}
