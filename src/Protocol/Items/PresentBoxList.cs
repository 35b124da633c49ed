namespace VEM.Network.Domain;

public class PresentBoxReciveItemRequest : IRequest<PresentBoxReciveListRepository>
{
    /// <summary>1 presents that expire, 2 presents that stay.</summary>
    public int limit_condition;
}

public class PresentBoxReciveListRepository : IResult
{
    public PresentBoxReciveListEntity result = new();
}

public class PresentBoxReciveListEntity
{
    public int have_count;
    public int max_count;

    /// <summary>The number of both kinds together.</summary>
    public int all_count;
    public int limited_notice_flg;
    public int unlimited_notice_flg;
    public PresentBoxReciveItemEntity[] present_list = [];
}

/// <summary>A present that can be received.</summary>
public class PresentBoxReciveItemEntity : PresentBoxItemEntity
{
    public int present_box_id;
    public string receive_limit_text = "";
}

/// <summary>The data of a present that is the same before and after it is received.</summary>
public class PresentBoxItemEntity : PresentBoxRecivePresentListEntity
{
    /// <summary>The reason for the present.</summary>
    public string detail = "";
    public string present_date = "";
    public int have_count;
    public string item_detail = "";
    public int is_group_item;
    public string end_date = "";

    /// <summary>Only filled for equipment.</summary>
    public DetailEquipDataEntity? equip_data;
}
