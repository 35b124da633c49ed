namespace VEM.Network.Domain;

public class StampedeEventRequest : QuestIdRequest, IRequest<EventQuestMissionListRepository>, IRequest<StampedeEventTopRepository>;

public class StampedeEventTopRepository : IResult
{
    public StampedeEventTopEntity result = new();
}

public class StampedeEventTopEntity : KeyVisualEventTopEntity
{
    public int event_id;
    public int guerrilla_boss_gauge_percentage;

    /// <summary>Whether a guerrilla boss has appeared and has not been announced yet.</summary>
    public int valid_popup;

    /// <summary>The reward steps that were reached since the last visit.</summary>
    public int[] get_reward_achieved_id_list = [];
    public long acquisition_count;

    /// <summary>The first series is the player's own.</summary>
    public EventRewardEntity[] acquisition_reward_list = [];
    public EventTopUnitEntity event_top_unit = new();

    /// <summary>First the normal stages, then the guerrilla bosses.</summary>
    public StampedeStageDataEntity[] stage_data = [];
}

/// <summary>One tab of stages.</summary>
public class StampedeStageDataEntity
{
    public int tab_type;
    public string tab_name = "";
    public int is_unlock;
    public string unlock_condition = "";
    public StampedeStageListEntity[] stage_list = [];
}

public class StampedeStageListEntity
{
    public int stage_no;
    public int stage_id;
    public string stage_name = "";
    public int cost_stamina;
    public int is_unlock;
    public string unlock_condition = "";
    public int is_clear;
    public int highest_rank;
    public int highest_score;
    public int boss_unit_id;
    public int boss_unit_illust_id;
    public string boss_name = "";
    public int boss_lv;
    public int attr_type;
    public int hp;
    public int max_hp;
    public int is_display_class;
    public string stage_panel_file_name = "";
    public StampedeCostItemDataEntity cost_item_data = new();
}

public class StampedeCostItemDataEntity
{
    /// <summary>0 if the stage costs stamina instead.</summary>
    public int item_id;
    public string illust_id = "";
    public int cost_count;
    public int have_count;
}
