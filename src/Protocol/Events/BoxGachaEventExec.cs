/*
 * Draws exec_count times from the box gacha of a quest. The answer holds the prizes in
 * emission_list, and also the remaining stock, the cost item and the prices, in the same types as
 * the top screen, so that screen can be refreshed from it.
 */
namespace VEM.Network.Domain;

public class BoxGachaEventExecRequest : IRequest<BoxGachaEventExecRepository>
{
    public int quest_id;
    public int exec_count;
}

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
public class BoxGachaEventResultItemEntity : RewardDetailEntity
{
    public int gift_no;
    public int feature_flg;
    public string end_date = "";
}
