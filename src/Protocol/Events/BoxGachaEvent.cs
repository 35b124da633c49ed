namespace VEM.Network.Domain;

public class BoxGachaEventRequestEntity : QuestIdRequest, IRequest<BoxGachaEventTopRepository>;

public class BoxGachaEventTopRepository : IResult
{
    public BoxGachaEventTopEntity result = new();
}

public class BoxGachaEventTopEntity : EventTopEntity
{
    public int event_id;

    /// <summary>1 normal, 2 oracle, 3 anniversary.</summary>
    public int event_pattern;

    /// <summary>Until when the boxes of an ended event can still be drawn from; "" while it runs.</summary>
    public string box_end_date = "";

    /// <summary>The event quest that belongs to the box gacha.</summary>
    public int move_quest_id;
    public int box_gacha_id;

    /// <summary>The number of the current box, from 1.</summary>
    public int current_lap_count;

    /// <summary>Whether the box can be exchanged for the next one.</summary>
    public int is_gacha_update;
    public BoxGachaCostItemEntity cost_item_data = new();

    /// <summary>The single draw, then the larger ones.</summary>
    public BoxGachaTradeListEntity[] trade_list = [];

    /// <summary>One for each box. The last one also applies to all later boxes.</summary>
    public BoxGachaGiftListEntity[] gift_list = [];
    public EventTopUnitEntity event_top_unit = new();
    public EventEffectUnitEntity[] effect_unit_list = [];
    public EventEffectUnitEntity[] effect_sister_unit_list = [];
}

public class BoxGachaCostItemEntity
{
    public int item_type;
    public int item_id;

    /// <summary>How many the player has.</summary>
    public int item_count;
    public string illust_id = "";
}

/// <summary>The price of a number of draws.</summary>
public class BoxGachaTradeListEntity
{
    public int exec_count;
    public int cost_count;
}

public class BoxGachaGiftListEntity
{
    public int lap_count;
    public int total_remaining_stock_count;
    public int total_max_stock_count;
    public BoxGachaStockListEntity[] stock_list = [];
}

/// <summary>One kind of prize in a box.</summary>
public class BoxGachaStockListEntity : BoxGachaEventResultItemEntity
{
    /// <summary>How many are left in the box.</summary>
    public int stock_count;
}
