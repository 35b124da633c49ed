/*
 * Carries the stages of one world raid boss, chosen by quest_id and world_raid_boss_id. Listing
 * and retiring are separate requests with the same answer type, so a caller can refresh the stage
 * view from the result of either.
 */
namespace VEM.Network.Domain;

public class WorldRaidEventStageListRequest : IRequest<WorldRaidEventStageListRepository>
{
    public int quest_id;
    public int world_raid_boss_id;
}

/// <summary>
/// Has the same fields as WorldRaidEventStageListRequest, so only the type tells the two actions
/// apart; passing the wrong one compiles as long as the code accepts any request for this answer.
/// </summary>
public class WorldRaidEventStageRetireRequest : IRequest<WorldRaidEventStageListRepository>
{
    public int quest_id;
    public int world_raid_boss_id;
}

public class WorldRaidEventStageListRepository : IResult
{
    public WorldRaidEventStageListEntity result = new();
}

/// <summary>The stages of one boss.</summary>
public class WorldRaidEventStageListEntity
{
    public int quest_id;
    public string boss_name = "";
    /// <summary>
    /// HP at the level of the boss; the entries of stage_list have their own hp and max_hp, also as
    /// long.
    /// </summary>
    public long hp;
    public long max_hp;
    public int boss_type;
    public int boss_status;
    public int effect_reward_rate;
    public string days_left = "";
    public int retire_flg;
    public int receive_reward_flg;
    public int is_battled;
    public int is_stage_drop_up;
    public EventScheduleEntity period_data = new();
    public WorldRaidEventStageListCostItemDataEntity cost_item_data = new();

    /// <summary>The first stage also determines the boss's picture and attribute.</summary>
    public WorldRaidEventStageListDetailEntity[] stage_list = [];
    public EventEffectUnitEntity[] effect_unit_list = [];
    /// <summary>
    /// Shares its element type with effect_unit_list, so the same code can show both lists.
    /// </summary>
    public EventEffectUnitEntity[] effect_sister_unit_list = [];
    public WorldRaidEventStageListRewardListEntity[] reward_list = [];
}

public class WorldRaidEventStageListDetailEntity
{
    public int stage_id;
    public string stage_name = "";
    public int is_clear;
    public int is_unlock;
    public string unlock_condition = "";
    public int boss_unit_illust_id;
    public string boss_name = "";
    public int attr_type;
    public long hp;
    public long max_hp;
    public int is_skip;
}

/// <summary>
/// Adds no members, so a field added to CampCostItemDataEntity appears here too.
/// </summary>
public class WorldRaidEventStageListCostItemDataEntity : CampCostItemDataEntity;

public class WorldRaidEventStageListRewardListEntity : RewardDetailEntity;
