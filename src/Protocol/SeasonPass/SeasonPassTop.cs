namespace VEM.Network.Domain;

public class SeasonPassRequest : IRequest<SeasonPassTopRepository>
{
    public int season_pass_id;
}

public class SeasonPassTopRepository : IResult
{
    public SeasonPassTopEntity result = new();
}

public class SeasonPassTopEntity
{
    public int season_pass_id;
    public string season_pass_name = "";
    public string note = "";
    public string bg_id = "";
    public string banner_id = "";

    /// <summary>Whether the player has the premium track; <see cref="is_premium_2"/>: the special one.</summary>
    public int is_premium;
    public int is_premium_2;
    public int is_receivable_reward;
    public EventScheduleEntity period_data = new();
    public SeasonPassPointDataEntity season_point_data = new();

    /// <summary>The sister that the pass features.</summary>
    public SeasonPassRewardItemEntity premium_reward_data = new();
    public SeasonPassRewardEntity[] reward_data_list = [];
}

/// <summary>The points of the pass and the product that sells them.</summary>
public class SeasonPassPointDataEntity
{
    public int shop_id;
    public int product_id;
    public string product_name = "";
    public string product_detail = "";
    public int now_stock;
    public int max_stock;
    public string limit_time = "";
    public int cost_type;
    public int cost_id;
    public int cost_count;

    /// <summary>The end of the gauge; below 0 if there is none.</summary>
    public int next_achieved_value;

    /// <summary>How many points one purchase gives, and how many the player has.</summary>
    public ProductDetailEntity product_detail_data = new();
    public CostEntity[] cost_mtrl_list = [];
}

/// <summary>The rewards of one step on each track.</summary>
public class SeasonPassRewardEntity
{
    public SeasonPassRewardDataEntity normal_data = new();
    public SeasonPassRewardDataEntity premium_data = new();

    /// <summary>Null for a pass without the special track.</summary>
    public SeasonPassRewardDataEntity? premium_2_data;
}

public class SeasonPassRewardDataEntity
{
    public int need_count;

    /// <summary>Whether it is a milestone that is announced in advance.</summary>
    public int is_main;
    public int is_loop;
    public int stock_count;

    /// <summary>Only the first one is shown; empty if the track has no reward here.</summary>
    public SeasonPassRewardItemEntity[] reward_list = [];
}

public class SeasonPassRewardItemEntity
{
    public int is_received;
    public int is_unlock;
    public int reward_type;
    public int reward_id;
    public string reward_name = "";
    public int reward_count;
    public int have_count;
    public string illust_id = "";
    public int attr_type;
    public int role;
    public int rarity;
    public string detail = "";
    public int is_group_item;

    /// <summary>Only filled for equipment.</summary>
    public DetailEquipDataEntity? equip_data;
}
