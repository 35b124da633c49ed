namespace VEM.Network.Domain;

/// <summary>All data of a battle, including the seed of its random numbers.</summary>
public class BattleStartResultEntity
{
    public string quest_name = "";
    public string stage_name = "";

    /// <summary>1 normal, 2 hard.</summary>
    public int class_type;
    public int battle_mode;
    public int clear_condition_value;

    /// <summary>0 uses the battle's own scenes for victory and defeat. Other numbers select a pair of scenes.</summary>
    public int finish_pattern;
    public int boost_setting;
    public int battle_seed;
    public int guerrilla_boss_flag;
    public BattleStartWaveListEntity[] wave_list = [];
    public int player_hp_over_heal_rate;
    public int enemy_hp_over_heal_rate;
    public int player_team_hp;
    public int player_stun_gauge;
    public BattleStartTeamPositionListEntity[] player_team_position_list = [];
    public BattleStartUnitListEntity[] player_unit_list = [];

    /// <summary>In the order of their positions.</summary>
    public BattleStartUnitListEntity[] player_sister_list = [];

    /// <summary>The enemies of all waves. The waves refer to them by their <c>unit_key</c>.</summary>
    public BattleStartUnitListEntity[] enemy_unit_list = [];
    public BattleStartBattleConfigEntity battle_config = new();
    public BattleStartAiEntity[] ai_list = [];
    public int base_rush_correction;
    public BattleStartRushCorrection[] rush_correction_list = [];
    public BattleStartRumbleLoseStunTimeList[] rumble_lose_stun_time_list = [];
    public BattleStartDeffenceCorrection def_type_correction_list = new();
    public FieldEffectEntity[] stage_field_effect_list = [];

    /// <summary>Only for battles that are played for a score.</summary>
    public BattleStartWaveScoreList[] wave_score_list = [];
}

public class BattleStartBattleConfigEntity
{
    public int speed;
    public int auto_battle;
}

public class BattleStartRushCorrection
{
    public int min_rush_count;
    public int max_rush_count;
    public int rising_value;
}

public class BattleStartRumbleLoseStunTimeList
{
    public int rumble_lose_count;
    public int stun_ct;
}

/// <summary>The bonuses of defenders.</summary>
public class BattleStartDeffenceCorrection
{
    public int stun_resist_rate;
    public int rush_retention_rate;
    public int rush_decrease_count;
    public int attack_stun_gauge_decrease_rate;
    public int attack_stun_gauge_decrease;
    public int taken_damage_ex_gauge_increase;
}

public class BattleStartWaveScoreList
{
    public int wave;
    public int score;
}
