namespace VEM.Network.Domain;

[Endpoint(ApiName.BoxGachaEventExec)]
public class BoxGachaEventExecRequest : IRequest
{
    public int quest_id;
    public int exec_count;
}

[Endpoint(ApiName.BoxGachaEventExec)]
public class BoxGachaEventExecRepository : IResult
{
    public BoxGachaEventExecEntity result = new();
}

public class BoxGachaEventExecEntity
{
    public int is_convert_chara_piece;
    public int is_item_count_limit;
    public int total_remaining_stock_count;
    public int is_gacha_update;
    public BoxGachaEventResultItemEntity[] emission_list = [];
    public BoxGachaCostItemEntity cost_item_data = new();
    public BoxGachaTradeListEntity[] trade_list = [];
}

/// <summary>One prize.</summary>
public class BoxGachaEventResultItemEntity
{
    public int gift_no;
    public int feature_flg;
    public int reward_type;
    public int reward_id;
    public int reward_count;
    public int have_count;
    public string reward_name = "";
    public int rarity;
    public int max_rarity;
    public string illust_id = "";
    public string detail = "";
    public int attr_type;
    public int role;
    public string end_date = "";
    public int is_group_item;

    /// <summary>Filled for equipment.</summary>
    public DetailEquipDataEntity? equip_data;
}
