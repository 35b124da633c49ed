namespace VEM.Network.Domain;

[Endpoint(ApiName.MiniCollectionEventTop)]
public class MiniCollectionEventRequest : QuestIdRequest;

[Endpoint(ApiName.MiniCollectionEventTop)]
public class MiniCollectionEventRepository : IResult
{
    public MiniCollectionEventEntity result = new();
}

public class MiniCollectionEventEntity
{
    public int quest_id;
    public string event_name = "";
    public string bg_id = "";
    public string bgm_id = "";
    public string banner_id = "";
    public int event_id;
    public int shop_id;
    public int shop_batch;
    public int mission_button_status;
    public int mission_batch;

    /// <summary>0 or less: the event has no gacha.</summary>
    public int gacha_id;
    public int event_status;
    public EventScheduleEntity event_period_data = new();
    public int challenge_stage_id;
    public EventEffectUnitEntity[] effect_unit_list = [];
    public EventEffectUnitEntity[] effect_sister_unit_list = [];
    public string still_illust_id = "";

    /// <summary>How the item is counted: 0 pieces, 1 persons, 2 times.</summary>
    public int event_item_unit_type;
    public int is_display_logo;
    public int logo_x_coordinate;
    public int logo_y_coordinate;
    public int display_story_button;
    public FirstPlayScenarioEntity play_scenario = new();
    public ScenarioDetailEntity[] unlock_scenario_list = [];

    /// <summary>The player's own reward steps reached since the last visit.</summary>
    public int[] get_reward_achieved_ids = [];
    public int is_first_view;

    /// <summary>What the player has collected; <see cref="all_acquisition_count"/>: all players together.</summary>
    public long acquisition_count;
    public long all_acquisition_count;
    public string all_collection_condition = "";
    public string person_collection_condition = "";
    public string event_item_illust_id = "";
    public NextRewardEntity[] next_reward = [];

    /// <summary>The player's own track, then that of all players.</summary>
    public EventRewardEntity[] acquisition_reward_list = [];
    public EventTopUnitEntity event_top_unit = new();
}

/// <summary>The next step of a reward track.</summary>
public class NextRewardEntity
{
    /// <summary>5 the player's own track, 6 that of all players.</summary>
    public int achieved_reward_type;
    public int reward_type;
    public int reward_id;
    public int reward_count;

    /// <summary>How many items are still missing; 0 when nothing is left to reach.</summary>
    public long remain_value;
    public string event_item_illust_id = "";
}
