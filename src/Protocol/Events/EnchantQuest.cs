/*
 * Holds the top screen of the damage challenge: its state, attempts, period and stages. Each stage
 * pairs its own data with its enemy, while the rewards are in a separate list that is matched by
 * index. Sorting or filtering only one of stage_list and reward_list would therefore give stages
 * the wrong rewards.
 */
namespace VEM.Network.Domain;

/// <summary>The weekly damage challenge.</summary>
public class EnchantQuestTopRepository : IResult
{
    public EnchantQuestTopEntity result = new();
}

public class EnchantQuestTopEntity
{
    public int is_hold;
    public int is_first_view;
    public int quest_id;
    public int event_id;
    public string bg_id = "";
    public string bgm_id = "";
    public string event_name = "";
    public string banner_id = "";
    public int mission_batch;
    public int challenge_count;
    public int max_challenge_count;
    public int daily_recovery_count;
    public int max_recovery_count;
    public EventScheduleEntity period_data = new();

    /// <summary>The beginners' stage, then the advanced one.</summary>
    public EnchantQuestStageList[] stage_list = [];

    /// <summary>One for each stage, in the same order.</summary>
    public EnchantRewardListEntity[] reward_list = [];
}

public class EnchantQuestStageList
{
    public EnchantQuestTopStageDetailEntity stage_data = new();
    public EnchantQuestEnemyData enemy_data = new();
}

public class EnchantQuestTopStageDetailEntity
{
    public int stage_id;
    public string stage_name = "";
    public int is_clear;
    public int is_unlock;
    public string unlock_condition = "";
    public int is_skip;
    /// <summary>
    /// A long, like need_total_damage in the steps, because damage can exceed the 2,147,483,647
    /// that an int holds.
    /// </summary>
    public long highest_total_damage;
    public int hint_attr_type;
    /// <summary>
    /// Has only the thresholds and whether they are reached; what they give is in the reward_list
    /// of the top entity.
    /// </summary>
    public EnchantQuestHpStepData[] hp_step_data = [];
}

public class EnchantQuestEnemyData
{
    public int unit_id;
    public int unit_illust_id;
    public string unit_name = "";
    public int attr_type;
}
