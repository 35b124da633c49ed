namespace VEM.Network.Domain;

public class LoginBonusListRepository : IResult
{
    public LoginBonusListEntity result = new();
}

public class LoginBonusListEntity
{
    public string bgm_id = "";
    public LoginBonusDataEntity[] login_bonus_list = [];
}

public class LoginBonusDataEntity
{
    /// <summary>1 normal, 2 event, 3 and 5 comeback, 4 countdown, 6 new player.</summary>
    public int login_bonus_type;
    public string bonus_name = "";
    public int order_no;
    public string bg_id = "";
    public int unit_id;

    /// <summary>2 shows the transformed picture.</summary>
    public int unit_view_type;
    public string character_name = "";
    public string logo_id = "";

    /// <summary>The picture of the stamp on days that have been received.</summary>
    public string login_bonus_stamp = "";
    public string voice_id = "";
    public string dialogue1 = "";
    public string dialogue2 = "";
    public string start_date = "";
    public string end_date = "";

    /// <summary>The number of days that have been received.</summary>
    public int bonus_comp_count;
    public LoginBonusListItemEntity[] login_bonus_detail_list = [];
}

/// <summary>One day.</summary>
public class LoginBonusListItemEntity
{
    public int login_bonus_no;
    public int reward_type;
    public int reward_count;
    public int reward_id;
    public int rarity;
    public string reward_name = "";
    public string detail = "";
    public string reward_illust_id = "";
    public int attr_type;
    public int role;
}
