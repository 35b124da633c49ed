namespace VEM.Network.Domain;

[Endpoint(ApiName.SoloRaidEventMissionList)]
public class SoloRaidEventRequest : QuestIdRequest;

[Endpoint(ApiName.SoloRaidEventStageRetire)]
public class SoloRaidEventStageRetireRequest : StageIdRequest;

[Endpoint(ApiName.SoloRaidEventTop)]
[Endpoint(ApiName.SoloRaidEventStageRetire)]
public class SoloRaidEventTopRepository : IResult
{
    public SoloRaidEventTopEntity result = new();
}

public class SoloRaidEventTopEntity
{
    public int quest_id;
    public string event_name = "";
    public string bg_id = "";
    public string bgm_id = "";
    public string banner_id = "";
    public int shop_id;
    public int shop_batch;
    public int mission_button_status;
    public int mission_batch;
    public int gacha_id;

    /// <summary>1 running, 2 over.</summary>
    public int event_status;
    public int is_first_view;
    public SoloRaidEventChallengingStageEntity[] challenge_stage = [];
    public int max_challenge_count;

    /// <summary>How often the normal stages can still be cleared today.</summary>
    public int challenge_count;
    public EventScheduleEntity event_period_data = new();
    public SoloRaidEventStageListEntity[] stage_list = [];
    public EventEffectUnitEntity[] effect_unit_list = [];
    public EventEffectUnitEntity[] effect_sister_unit_list = [];
    public string still_illust_id = "";
    public int is_display_logo;
    public int logo_x_coordinate;
    public int logo_y_coordinate;
    public FirstPlayScenarioEntity play_scenario = new();
    public ScenarioDetailEntity[] unlock_scenario_list = [];
}

/// <summary>A stage whose boss is being fought.</summary>
public class SoloRaidEventChallengingStageEntity
{
    public int challenge_stage_id;
}
