namespace VEM.Network.Domain;

public class ThemeEventRequest : QuestIdRequest, IRequest<EventQuestMissionListRepository>, IRequest<ThemeEventTopRepository>;

public class ThemeEventTopRepository : IResult
{
    public ThemeEventTopEntity result = new();
}

public class ThemeEventTopEntity : ScenarioEventTopEntity
{
    /// <summary>1 normal, 2 hero, 3 damage challenge.</summary>
    public int event_pattern;
    public int event_id;
    public EventTopUnitEntity event_top_unit = new();

    /// <summary>Normal stages and challenge stages together.</summary>
    public ThemeEvenStageListEntity[] stage_data = [];

    /// <summary>The rewards for the challenge stages.</summary>
    public EnchantRewardListEntity[] reward_list = [];
    public int has_challenge_stage;
    public ThemeCharaDataEntity theme_data = new();
    public TrophyListEntity[] trophy_list = [];
}

public class ThemeEvenStageListEntity
{
    public int stage_no;
    public int stage_id;
    public string stage_name = "";
    public int is_unlock;
    public string unlock_condition = "";
    public int is_clear;
    public int highest_rank;
    public int highest_score;
    public int boss_unit_id;
    public int boss_unit_illust_id;
    public string boss_name = "";
    public int attr_type;
    public int cost_stamina;
    public string quest_panel_file_name = "";
    public string quest_panel_rank_file_name = "";
    public string quest_panel_stageimg_file_name = "";
    public int is_challenge;
    public long highest_total_damage;

    /// <summary>Only filled for challenge stages, which are recognised by it.</summary>
    public EnchantQuestHpStepData[] hp_step_data = [];

    /// <summary>The time limit in counts of the battle's timeline.</summary>
    public int battle_ct;

    /// <summary>Whether the tab with the challenge stages is open. Set in the first of them.</summary>
    public int is_unlock_tab;
    public string unlock_condition_tab = "";
}

/// <summary>The theme of the event, and the characters who match it.</summary>
public class ThemeCharaDataEntity
{
    public ThemeTagDataEntity[] theme_list = [];
    public ThemeUnitEntity[] effect_unit_list = [];
}

public class ThemeTagDataEntity
{
    /// <summary>0 camp, 1 affiliation, 2 weapon, 3 constellation, 4 school year, 5 character, 6 attribute, 7 role.</summary>
    public int theme_type;
    public int theme_value;
    public string theme_text = "";
}

public class ThemeUnitEntity
{
    public int unit_id;
    public string character_name = "";
    public string unit_name = "";
    public int unit_illust_id;
    public int is_possession;
    public ThemeUnitEffectEntity[] effect_list = [];
}

public class ThemeUnitEffectEntity
{
    public int effect_rate;
    public string effect_rate_text = "";
}

/// <summary>One trophy of the event.</summary>
public class TrophyListEntity
{
    public int item_id;
    public string name = "";
    public string detail = "";
    public int rarity;
    public int have_count;
    public string illust_id = "";
    public int is_possession;
    public string stage_text = "";
    public string score = "";
}
