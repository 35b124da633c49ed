namespace VEM.Network.Domain;

public class HomeDataRepository : IResult
{
    public HomeDataResultEntity result = new();
}

/// <summary>Everything the home screen shows.</summary>
public class HomeDataResultEntity
{
    public BgEntity[] bg_list = [];
    public string bgm_id = "";
    public HomeUnitEntity[] home_unit_list = [];
    public CampaignEntity[] campaign_list = [];
    public ReportEntity report_info = new();
    public BannerEntity[] banner_list = [];
    public HomeButtonListEntity button_data = new();
    public HomeGetFriendPointEntity get_friend_point_data = new();
    public HomeShopTopDara shop_top_data = new();
    public FooterBadgeDataEntity footer_data = new();
    public SubTutorialStatusEntity[] sub_tutorial_data_list = [];

    /// <summary>Whether the information page opens first.</summary>
    public bool info_forced_display;
    public bool exist_new_info;
    public AnnouncementDataEntity[] announcement_popup = [];
    public RecommendShopDataEntity recommend_shop_data = new();
    public FirstPlayScenarioEntity play_scenario = new();
    public HomePopuplarityVoteDataEntity popularity_vote_data = new();
    public HomeNearingExpirationItemDataEntity[] nearing_expiration_item_popup_data = [];

    /// <summary>Each has its own popup.</summary>
    public HomeRewardEntity[] home_reward_data = [];
}

/// <summary>The badges in the footer.</summary>
public class FooterBadgeDataEntity
{
    public int shop_batch;
    public int gacha_batch;

    /// <summary>The picture of the hint over the gacha button; "" for none.</summary>
    public string gacha_tooltip_file_name = "";
    public int camp_quest_batch;
}

public class AnnouncementDataEntity
{
    public int popup_id;
    public string announcement_img_id = "";

    /// <summary>Null if no period is shown.</summary>
    public EventScheduleEntity? period_data;
}

/// <summary>An item that expires soon.</summary>
public class HomeNearingExpirationItemDataEntity
{
    public int item_id;
    public int item_type;
    public string item_name = "";
    public string illust_id = "";
    public int rarity;
    public string detail = "";
    public int have_count;
    public string limit_date_text = "";
    public string end_date = "";

    /// <summary>For a ticket: the gacha in which it can be used.</summary>
    public int gacha_id;
}

public class HomeRewardEntity
{
    public string popup_text = "";
    public RewardItemEntity[] reward_list = [];
}
