namespace VEM.Network.Domain;

public class GachaListRepository : IResult
{
    public GachaListResultEntity result = new();
}

public class GachaListResultEntity
{
    public GachaDataEntity[] gacha_list = [];
    public GahcaCostItemListEntity[] cost_item_list = [];
    public GachaChangeGachaPointPopupDataEntity[] change_gacha_point_popup_data = [];
    public GachaChangePickupTicketPopupDataEntity[] change_item_popup_data = [];
    public GachaStampCardDataEntity[] gacha_stamp_card_list = [];
}

public class GahcaCostItemListEntity : GachaCostItemEntity;

/// <summary>Points of an ended gacha, and the item that the player got for them.</summary>
public class GachaChangeGachaPointPopupDataEntity
{
    public int gacha_point_id;
    public string gacha_point_name = "";
    public string gacha_point_illust_id = "";
    public int gacha_point_count;
    public int change_item_id;
    public string change_item_name = "";
    public string change_item_illust_id = "";
    public int change_item_count;
}

/// <summary>Expired tickets, and the item that the player got for them.</summary>
public class GachaChangePickupTicketPopupDataEntity
{
    public int item_id;
    public string item_name = "";
    public string item_illust_id = "";
    public int have_count;
    public int change_item_id;
    public string change_item_name = "";
    public string change_item_illust_id = "";
    public int change_item_count;
}

/// <summary>Tells the server that the player has seen the new gacha.</summary>
public class GachaUpdateNoticeRequestEntity : GachaIdRequest, IRequest<GachaUpdateNoticeRepository>;

public class GachaUpdateNoticeRepository : EmptyRepository;
