namespace VEM.Gacha;

/// <summary>One option to draw from a gacha, with its button, its price and its limits. A limit below 0 means that there is none.</summary>
public sealed class GachaDetailModel(GachaDataEntity gacha, GachaTradeDataEntity trade, GachaPurse purse)
{
    const int SpecialColor = 2;
    const int FullDraw = 10;

    public int GachaId => gacha.gacha_id;
    public int TradeId => trade.trade_id;

    /// <summary>The number of characters that are drawn.</summary>
    public int GachaNum => trade.gacha_count;
    public string GachaButtonName => trade.button_name;

    /// <summary>The text above the button.</summary>
    public string GachaButtonDetail => trade.button_detail;
    public bool IsSpecial => trade.button_color_type == SpecialColor;

    /// <summary>Whether the button has the ribbon for free draws.</summary>
    public bool IsViewIcon => trade.free_1_series.IsSet();
    public bool PushesStamp => gacha.gacha_stamp_card_id > 0 && UseItemType == UseItemType.Paid && GachaNum == FullDraw;

    /// <summary>The note about the lottery tickets that come with the draw; empty if there are none.</summary>
    public string DisplayLotteryText => trade.is_display_lottery_text.IsSet() ? trade.is_display_lottery_attention_text : "";

    public UseItemType UseItemType => GachaPurse.KindOf(trade.cost_type);
    public bool CostsStones => UseItemType is UseItemType.Free or UseItemType.Paid;
    public int UseItemCount => trade.cost_count;
    public string UseItemIllustId => trade.cost_illust_id;
    public GachaCostItemEntity CostItemData => purse.Find(trade.cost_id);
    public GachaPurse Purse => purse;

    public int DailyLimit => trade.daily_limit_count;
    public int DailyExecCount => trade.daily_exec_count;
    public int Limit => trade.limit_count;
    public int ExecCount => trade.exec_count;
    public int StockCount => trade.stock_count;
    public int RemainExecCount => trade.remain_exec_count;

    /// <summary>Whether this option can't be used any more. If it has a stock, the limits don't matter.</summary>
    public bool IsUsedUp =>
        StockCount >= 0 ? RemainExecCount < 1 : (DailyLimit >= 0 && DailyExecCount >= DailyLimit) || (Limit >= 0 && ExecCount >= Limit);
}
