namespace VEM.Network.Domain;

public class GachaExecutionRequestEntity : IRequest<GachaExecutionRepository>
{
    public int gacha_id;
    public int trade_id;
}

public class GachaExecutionRepository : IResult
{
    public GachaExecutionResultEntity result = new();
}

public class GachaExecutionResultEntity
{
    public GachaEmissionEntity[] emission_list = [];
    public GachaExtraEntity[] extra_list = [];

    /// <summary>The gacha for drawing again, with the first of its draws.</summary>
    public GachaDataEntity[] repeat_data = [];
    public GachaRepeatCostItemEntity[] cost_item_list = [];
    public ExecutionGachaPointData gacha_point_data = new();
    public GachaMovieDataEntity gacha_movie_data = new();
    public GachaStampCardDataEntity gacha_stamp_card = new();
    public GachaFooterDataEntity footer_gacha_data = new();
}

/// <summary>One drawn character, and the pieces that the player gets if they already had her.</summary>
public class GachaEmissionEntity
{
    public int unit_id;
    public string character_name = "";
    public string unit_name = "";
    public int attr_type;
    public int rarity;
    public string unit_illust_id = "";
    public int is_new;
    public int item_id;
    public int item_count;
    public int item_rarity;

    /// <summary>Empty if there are no pieces.</summary>
    public string item_illust_id = "";
    public string direct_dialogue = "";
    public int direct_cut_in_pattern;
}

/// <summary>An additional item from a draw.</summary>
public class GachaExtraEntity
{
    public int item_id;
    public string item_name = "";
    public int item_count;
    public int item_rarity;
    public string item_illust_id = "";
}

public class GachaRepeatCostItemEntity : GachaCostItemEntity;

/// <summary>The gacha's points; both counts are -1 for a gacha without points.</summary>
public class ExecutionGachaPointData
{
    public int gacha_point_id;
    public string gacha_point_name = "";
    public string gacha_point_illust_id = "";
    public int before_gacha_point = -1;
    public int after_gacha_point = -1;
}

public class GachaMovieDataEntity
{
    public string base_url = "";

    /// <summary>The clips in the order of their cuts.</summary>
    public string[] file_list = [];

    /// <summary>0 none, 1 single, 2 all.</summary>
    public int cut_in_pattern;
}

/// <summary>What the footer's gacha button shows after the draw.</summary>
public class GachaFooterDataEntity
{
    public int gacha_badge;
    public string gacha_tooltip_file_name = "";
}

public class TutorialGachaFixRepository : EmptyRepository;
