/*
 * Carries the boss map of a world raid: the request adds nothing to QuestIdRequest, and the answer
 * holds the event's state, the tickets and a list of bosses. The quest_id and a boss's
 * world_raid_boss_id are the two values that WorldRaidEventStageListRequest takes to get that
 * boss's stages.
 */
namespace VEM.Network.Domain;

public class WorldRaidEventSelectBossRequest : QuestIdRequest, IRequest<WorldRaidEventSelectBossRepository>;

public class WorldRaidEventSelectBossRepository : IResult
{
    public WorldRaidEventSelectBossEntity result = new();
}

/// <summary>The map of the bosses.</summary>
public class WorldRaidEventSelectBossEntity
{
    public int quest_id;
    public int event_id;
    public string event_name = "";
    public int event_status;
    public string bgm_id = "";
    public int lap_count;
    public int lap_status;
    public WorldRaidCostItemDataEntity cost_item_data = new();
    public WorldRaidEventEnemyListEntity[] enemy_list = [];
    public FirstPlayScenarioEntity[] play_scenario_list = [];
    public ScenarioDetailEntity[] unlock_scenario_list = [];
    public string bg_id = "";
}

public class WorldRaidEventEnemyListEntity
{
    public int world_raid_boss_id;
    public string boss_name = "";

    /// <summary>Shared by all players.</summary>
    public long hp;
    /// <summary>
    /// A long like hp, as totals above 2,147,483,647 don't fit an int; keep the wide type when
    /// computing the remaining share, and check for 0 before dividing.
    /// </summary>
    public long max_hp;

    /// <summary>1 alive, 2 dead.</summary>
    public int boss_status;
    public int is_unlock;
    public string unlock_condition_text = "";
    public string days_left = "";
    public int effect_reward_rate;

    /// <summary>1 normal, 2 the last boss.</summary>
    public int boss_type;
    public int is_challenge;
    public int is_view_subjugation;
    public int is_first_view_subjugation;
    public int is_first_view_unlock;
    public int is_battled;
    public int is_stage_drop_up;
    public int illust_id;
    public string voice_file_id = "";
    /// <summary>
    /// Valid with y_coordinate and scale until the last boss is released; from then on the three
    /// fields ending in _2 replace them as a set. Mixing the sets would combine one layout's place
    /// with the other's size.
    /// </summary>
    public int x_coordinate;
    public int y_coordinate;

    /// <summary>Percent.</summary>
    public int scale;

    /// <summary>The position and the size of the boss when the last boss has been released.</summary>
    public int x_coordinate_2;
    public int y_coordinate_2;
    /// <summary>
    /// In percent like scale, so 150 stands for one and a half times the normal size.
    /// </summary>
    public int scale_2;
    public WorldRaidEventRewardListEntity[] reward_list = [];
}

public class WorldRaidEventRewardListEntity
{
    public int reward_id;
    public int reward_count;
    public int rarity;
    public string illust_id = "";
    public string detail = "";
    public int have_count;
    public string item_name = "";
}
