namespace VEM.Network.Domain;

[Endpoint(ApiName.PresentBoxReciveList)]
public class PresentBoxReciveItemRequest : IRequest
{
    /// <summary>1 presents that expire, 2 presents that stay.</summary>
    public int limit_condition;
}

[Endpoint(ApiName.PresentBoxReciveList)]
public class PresentBoxReciveListRepository : IResult
{
    public PresentBoxReciveListEntity result = new();
}

public class PresentBoxReciveListEntity
{
    public int have_count;
    public int max_count;

    /// <summary>Of both kinds together.</summary>
    public int all_count;
    public int limited_notice_flg;
    public int unlimited_notice_flg;
    public PresentBoxReciveItemEntity[] present_list = [];
}

/// <summary>A present that waits to be received.</summary>
public class PresentBoxReciveItemEntity
{
    public int present_box_id;
    public int present_type;
    public int present_id;
    public string present_name = "";
    public string present_illust_id = "";
    public int rarity;
    public int present_count;
    public string detail = "";
    public string receive_limit_text = "";
    public string present_date = "";
    public int have_count;
    public string item_detail = "";
    public int attr_type;
    public int role;
    public int is_group_item;
    public string end_date = "";

    /// <summary>Filled for equipment.</summary>
    public DetailEquipDataEntity? equip_data;
}
