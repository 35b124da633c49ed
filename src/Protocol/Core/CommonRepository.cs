namespace VEM.Network.Domain;

/// <summary>The envelope: what every answer contains besides its <c>result</c>.</summary>
public class CommonRepository : IResult
{
    /// <summary>1000 is success.</summary>
    public int code;
    public string error_msg = "";
    public int server_time;
    public PlatformEntity pfm_data = new();
    public MaintenanceEntity maint_data = new();

    /// <summary>1 or more if there is a login bonus to receive.</summary>
    public int is_not_received_login_bonus;
    public UserEntity user_data = new();
    public MissionProgressDataEntity[]? mission_data;
    public RecommendShopProductListEntity[] recommend_shop_product_list = [];
    public CostEntity[] cost_mtrl_list = [];
}

public class PlatformEntity
{
    public int pfm_type;
    public int api_type;
    public string rating = "";

    /// <summary>The server's asset version, a decimal number.</summary>
    public string asset_hash = "";

    /// <summary>The oldest application version that can play, as numbers separated by ".".</summary>
    public string min_app_ver = "";
}

public class MaintenanceEntity
{
    public int pfm_type;
    public int api_type;
    public int maint_flg;
    public string title = "";
    public string maint_msg = "";
    public string app_ver = "";
}

/// <summary>The player's values for the header.</summary>
public class UserEntity
{
    public string user_nm = "";
    public int user_rank;
    public int stamina;
    public int max_stamina;

    /// <summary>Seconds until the stamina is full.</summary>
    public int stamina_max_time;

    /// <summary>Seconds for each point of stamina.</summary>
    public int stamina_rcvry_interval;

    /// <summary>Seconds until the next point.</summary>
    public int stamina_rcvry_rest_time;
    public int total_stone;
    public int total_currency;
    public int start_total_exp;
    public int next_rank_exp;
    public int max_rank_flg;
    public int tutorial_id;
    public int user_type;

    public bool GetFooterBtnInteractable(int index) => true;
}

/// <summary>The progress of one mission, for a notice.</summary>
public class MissionProgressDataEntity
{
    public string title = "";
    public int now_progress;
    public int max_progress;
}
