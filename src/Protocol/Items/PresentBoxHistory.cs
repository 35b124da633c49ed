namespace VEM.Network.Domain;

[Endpoint(ApiName.PresentBoxHistoryList)]
public class PresentBoxHistoryListRepository : IResult
{
    public PresentBoxHistoryListEntity result = new();
}

public class PresentBoxHistoryListEntity
{
    public int have_count;
    public int max_count;
    public PresentBoxHistoryItemEntity[] present_list = [];
}

/// <summary>A present that was received.</summary>
public class PresentBoxHistoryItemEntity
{
    public int present_type;
    public int present_id;
    public string present_name = "";
    public string present_illust_id = "";
    public int rarity;
    public int present_count;
    public string detail = "";
    public string present_date = "";
    public string receive_date = "";
    public int have_count;
    public string item_detail = "";
    public int attr_type;
    public int role;
    public int is_group_item;
    public string end_date = "";

    /// <summary>Filled for equipment.</summary>
    public DetailEquipDataEntity? equip_data;
}
