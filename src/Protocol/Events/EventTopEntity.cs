namespace VEM.Network.Domain;

/// <summary>The data that all kinds of events have on their top screen. The records below add more specific data.</summary>
public abstract class EventTopEntity
{
    public int quest_id;
    public string event_name = "";
    public string bg_id = "";
    public string bgm_id = "";
    public string banner_id = "";

    /// <summary>1 running, 2 over.</summary>
    public int event_status;
    public EventScheduleEntity event_period_data = new();
    public int is_first_view;
}

/// <summary>An event with missions and episodes.</summary>
public abstract class MissionEventTopEntity : EventTopEntity
{
    public int mission_batch;
    public int mission_button_status;
    public ScenarioDetailEntity[] unlock_scenario_list = [];
}

/// <summary>An event that can start with a scenario.</summary>
public abstract class ScenarioEventTopEntity : MissionEventTopEntity
{
    public FirstPlayScenarioEntity play_scenario = new();
}

/// <summary>An event that can start with a large picture and its logo.</summary>
public abstract class KeyVisualEventTopEntity : ScenarioEventTopEntity
{
    /// <summary>Empty if no key visual is shown.</summary>
    public string still_illust_id = "";
    public int is_display_logo;
    public int logo_x_coordinate;
    public int logo_y_coordinate;
}

/// <summary>An event with an exchange shop, a gacha and characters with a bonus.</summary>
public abstract class ShopEventTopEntity : KeyVisualEventTopEntity
{
    public int shop_id;
    public int shop_batch;

    /// <summary>0 or less if the event has no gacha.</summary>
    public int gacha_id;
    public EventEffectUnitEntity[] effect_unit_list = [];
    public EventEffectUnitEntity[] effect_sister_unit_list = [];
}
