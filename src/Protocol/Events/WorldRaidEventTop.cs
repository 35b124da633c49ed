/*
 * Carries the top screen of a world raid, extending MissionEventTopEntity with the shop, the lap
 * and the progress of the bosses. The ticket type declared here also serves the boss map's answer,
 * so a change to it affects both.
 */
namespace VEM.Network.Domain;

public class WorldRaidEventRequest : QuestIdRequest, IRequest<WorldRaidEventTopRepository>;

public class WorldRaidEventTopRepository : IResult
{
    public WorldRaidEventTopEntity result = new();
}

public class WorldRaidEventTopEntity : MissionEventTopEntity
{
    public int event_id;
    public int shop_id;
    public int shop_batch;
    public int friend_rental_reward_batch;
    public int is_view_unlock_last_boss;
    public int gacha_id;
    /// <summary>
    /// The boss map's answer repeats this and lap_status, so the newer of the two answers has the
    /// current lap.
    /// </summary>
    public int lap_count;
    public int lap_status;
    public int notice_flg;
    public EventTopUnitEntity event_top_unit = new();
    public WorldRaidCostItemDataEntity cost_item_data = new();
    public FirstPlayScenarioEntity[] play_scenario_list = [];

    /// <summary>10 the first bosses, 20 the second, 90 the second defeated, 99 the last.</summary>
    public int boss_progress_status;
    public int latest_released_boss_id;
}

/// <summary>The tickets for a raid.</summary>
public class WorldRaidCostItemDataEntity
{
    public int item_id;
    public string illust_id = "";
    public int max_count;
    public int have_count;
}
