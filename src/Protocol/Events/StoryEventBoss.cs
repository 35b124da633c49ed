/*
 * Describes the boss stages of a story event, both as an answer of its own and as boss_stage_data
 * in StoryEventTopEntity. Costs occur at two levels, once for the list and once in each stage, in
 * different types.
 */
namespace VEM.Network.Domain;

public class StoryEventBossStageListRepository : IResult
{
    public StoryEventBossStageListEntity result = new();
}

public class StoryEventBossStageListEntity
{
    public EventBossStageListEntity[] stage_list = [];
    public CostItemDataEntity cost_item_data = new();
}

public class EventBossStageListEntity
{
    public int stage_no;
    public int stage_id;
    public string stage_name = "";
    public EventCostItemDataEntity cost_item_data = new();

    /// <summary>1 for the raid boss, whose remaining HP are shown.</summary>
    public int is_special;
    public int is_challenge;
    public int effective_count;
    public int daily_limit_count;
    public int is_unlock;
    public string unlock_condition = "";
    public int is_clear;
    public int highest_rank;
    public int highest_score;
    public string popup_text = "";
    /// <summary>
    /// Read against max_hp: 300 of 1200 means that a quarter is left.
    /// </summary>
    public int hp;
    public int max_hp;
}
