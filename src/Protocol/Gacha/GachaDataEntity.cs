namespace VEM.Network.Domain;

/// <summary>One running gacha.</summary>
public class GachaDataEntity
{
    public int gacha_id;

    /// <summary>1 normal, 2 step-up, 3 ticket, 4 with characters that the player picks.</summary>
    public int gacha_type;
    public string gacha_name = "";

    /// <summary>The current step of a step-up gacha.</summary>
    public int now_step_count;
    public int loop_limit;
    public int loop_count;
    public string bg_id = "";
    public string banner_id = "";
    public int gacha_stamp_card_id;
    public GachaPointDataEntity gacha_point_data = new();
    public int shop_id;

    /// <summary>Above 0 while the points can be exchanged.</summary>
    public int available_for_exchange_flg;
    public int notice_flg;
    public PeriodEntity period_data = new();
    public GachaTradeDataEntity[] trade_list = [];
    public GachaPickupCharaEntity[] pick_up_unit_list = [];
    public GachaPickupTicketEntity pick_up_gacha_ticket_data = new();
    public int exist_unit_detail;

    /// <summary>Above 0 if the player can pick <see cref="select_pick_up_count"/> characters.</summary>
    public int is_select_pick_up;
    public int select_pick_up_count;

    /// <summary>The characters picked so far.</summary>
    public SelectUnitEntity[] select_unit_list = [];

    /// <summary>Above 0 if the gacha shows how many lots the player has.</summary>
    public int is_lottery;
    public int have_lottery_count;
    public string lottery_illust_id = "";
}

/// <summary>The points that a gacha gives.</summary>
public class GachaPointDataEntity
{
    public int item_type;
    public int item_id;
    public string item_name = "";

    /// <summary>-1 for a gacha without points.</summary>
    public int item_count = -1;
    public string illust_id = "";
}

/// <summary>One of the gacha's draws: its button, its price and its limits.</summary>
public class GachaTradeDataEntity
{
    public int trade_id;

    /// <summary>How many characters one draw gives.</summary>
    public int gacha_count;
    public int daily_limit_count;
    public int limit_count;
    public int daily_exec_count;
    public int exec_count;

    /// <summary>-1 for an unlimited number.</summary>
    public int stock_count = -1;
    public int remain_exec_count;
    public int cost_type;
    public int cost_id;
    public int cost_count;
    public string cost_illust_id = "";
    public string button_name = "";
    public string button_detail = "";

    /// <summary>1 normal, 2 special.</summary>
    public int button_color_type;
    public int is_display_lottery_text;
    public string is_display_lottery_attention_text = "";
    public int free_1_series;
}

public class GachaPickupCharaEntity
{
    public int unit_id;
}

/// <summary>The ticket that is exchanged for one of the gacha's characters.</summary>
public class GachaPickupTicketEntity
{
    public int shop_id;
    public int cost_type;
    public int item_type;
    public int item_id;
    public string item_name = "";
    public int item_count;
    public string illust_id = "";
    public string end_date = "";
    public string limit_date_text = "";
}

/// <summary>A character that the player can pick for a gacha.</summary>
public class SelectUnitEntity
{
    public int character_id;
    public int unit_id;
    public int unit_illust_id;
    public string character_name = "";
    public string unit_name = "";
    public int rarity;
    public int attr_type;
    public int role;
    public int camp;
    public int[] camp_list = [];
    public string character_name_kana = "";
    public int attack_type;
    public int affiliation;
    public string start_date = "";
    public int is_have;
}
