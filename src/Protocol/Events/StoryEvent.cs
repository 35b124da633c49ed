namespace VEM.Network.Domain;

[Endpoint(ApiName.StoryEventTop)]
[Endpoint(ApiName.StoryEventMissionList)]
public class StoryEventRequest : QuestIdRequest;

[Endpoint(ApiName.StoryEventTop)]
public class StoryEventTopRepository : IResult
{
    public StoryEventTopEntity result = new();
}

public class StoryEventTopEntity
{
    public int quest_id;
    public string event_name = "";
    public string bg_id = "";
    public string bgm_id = "";
    public int event_id;
    public string banner_id = "";
    public int shop_id;
    public int shop_batch;
    public int mission_batch;
    public int battle_batch;
    public int boss_battle_batch;
    public CostItemDataEntity[] event_item_data_list = [];
    public CostItemDataEntity boss_ticket_data = new();
    public int gacha_id;

    /// <summary>1 running, 2 over.</summary>
    public int event_status;
    public int mission_button_status;
    public EventScheduleEntity event_period_data = new();
    public EventEffectUnitEntity[] effect_unit_list = [];
    public EventEffectUnitEntity[] effect_sister_unit_list = [];

    /// <summary>Empty for an event without a key visual.</summary>
    public string still_illust_id = "";
    public int is_display_logo;
    public int logo_x_coordinate;
    public int logo_y_coordinate;
    public FirstPlayScenarioEntity play_scenario = new();
    public ScenarioDetailEntity[] unlock_scenario_list = [];
    public UnlockEventBannerEntity[] unlock_adv_group_list = [];
    public EventTopUnitEntity event_top_unit = new();

    /// <summary>The normal stages, then the hard ones.</summary>
    public StoryEventStageEntity[] normal_stage_list = [];
    public StoryEventBossStageListEntity boss_stage_data = new();
    public int is_first_view;
    public DmyStageDataEntity stage_data = new();
}

/// <summary>The normal or the hard stages.</summary>
public class StoryEventStageEntity
{
    /// <summary>1 normal, 2 hard.</summary>
    public int class_type;
    public int is_unlock;
    public string unlock_condition = "";
    public StageListEntity[] stage_list = [];
}

/// <summary>The banner of another event whose story has opened.</summary>
public class UnlockEventBannerEntity
{
    public int banner_id;
    public int quest_id;
}

public class DmyStageDataEntity
{
    public StageListEntity[] stage_list = [];
}

[Endpoint(ApiName.StoryEventNomalList)]
public class StoryEventNomalStageListRepository : IResult
{
    public StoryEventNomalStageListEntity result = new();
}

public class StoryEventNomalStageListEntity
{
    public StoryEventStageEntity[] contents_list = [];
}
