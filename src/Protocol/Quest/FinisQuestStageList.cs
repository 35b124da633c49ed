namespace VEM.Network.Domain;

public class FinisAttributeTowerListRequestEntity : IRequest<FinisQuestStageListRepository>
{
    public int quest_type;
}

public class ExtraFinisStageListRequestEntity : QuestIdRequest, IRequest<FinisQuestStageListRepository>;

public class FinisQuestStageListRepository : IResult
{
    public FinisQuestStageListResultEntity result = new();
}

/// <summary>A tower and its floors. The last fields, starting with the period, are only for the extra tower.</summary>
public class FinisQuestStageListResultEntity
{
    public int play_count_type;
    public int effective_count;
    public int limit_count;
    public FinisQuestStageListEntity[] stage_list = [];
    public FinisQuestStageNextRewardEntity next_reward = new();
    public FinisQuestStageRewardAchievedEntity[] reward_list = [];

    /// <summary>The reward steps that are given with this answer.</summary>
    public int[] get_reward_achieved_ids = [];
    public FinisQuestExtraPeriodEntity event_period_data = new();
    public string bgm_id = "";
    public int is_first_view;
    public string bg_id = "";

    /// <summary>1 a plain tower, 2 a tower with upper floors.</summary>
    public int event_pattern;
    public int is_release_strength_floor;
}

/// <summary>One floor.</summary>
public class FinisQuestStageListEntity
{
    public int stage_no;
    public int stage_id;
    public int stage_name;
    public int is_defeat_attack;
    public int is_unlock;
    public int is_clear;

    /// <summary>101 to 103, which is the best; 999 in towers without ranks.</summary>
    public int highest_rank;
    public int highest_score;

    /// <summary>1 normal, 2 upper floor.</summary>
    public int class_type;
    public FinisQuestStageRewardListEntity[] stage_reward_list = [];
    public FinisQuestStageEnemyListEntity[] enemy_list = [];
    public FieldEffectEntity[] stage_field_effect_list = [];
}

public class FinisQuestStageEnemyListEntity : QuestStageEnemyEntity
{
    /// <summary>Above 0 for the enemy that represents the floor.</summary>
    public int is_first_view;
}

public class FinisQuestExtraPeriodEntity : PeriodEntity;
