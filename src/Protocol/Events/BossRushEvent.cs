namespace VEM.Network.Domain;

public class BossRushEventRequest : QuestIdRequest, IRequest<BossRushEventTopRepository>, IRequest<EventQuestMissionListRepository>;

public class BossRushEventTopRepository : IResult
{
    public BossRushEventTopEntity result = new();
}

public class BossRushEventTopEntity : KeyVisualEventTopEntity
{
    /// <summary>1 normal, 2 anniversary, 4 damage challenge.</summary>
    public int event_pattern;
    public int event_id;

    /// <summary>The box gacha that belongs to the event; 0 for none.</summary>
    public int box_gacha_quest_id;
    public string move_button_text = "";
    public EventTopUnitEntity event_top_unit = new();
    public BossRushStageDataEntity[] stage_data = [];
}

/// <summary>One tab of stages.</summary>
public class BossRushStageDataEntity
{
    public int tab_type;
    public string tab_name = "";
    public int is_unlock;
    public string unlock_condition = "";
    public BossRushStageListEntity[] stage_list = [];

    /// <summary>Only filled for damage challenges, which are recognised by it: one for each stage, in the same order.</summary>
    public EnchantRewardListEntity[] reward_list = [];
}

public class BossRushStageListEntity
{
    public int stage_no;
    public int stage_id;
    public string stage_name = "";
    public int cost_stamina;
    public int is_unlock;
    public string unlock_condition = "";
    public int is_clear;
    public int highest_rank;
    public int highest_score;
    public int boss_unit_id;
    public int boss_unit_illust_id;
    public string boss_name = "";
    public int attr_type;
    public int is_display_class;
    public string stage_panel_file_name = "";
    public long highest_total_damage;
    public EnchantQuestHpStepData[] hp_step_data = [];

    /// <summary>The time limit in counts of the battle's timeline.</summary>
    public int battle_ct;
}

public class BossRushQuestStageDetailRepository : IResult
{
    public BossRushQuestStageDetailEntity result = new();
}

public class BossRushQuestStageDetailEntity : EventStageDetailEntity;
