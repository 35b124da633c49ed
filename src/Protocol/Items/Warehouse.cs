namespace VEM.Network.Domain;

public class WarehouseRepository : IResult
{
    public WarehouseEntity result = new();
}

public class WarehouseEntity
{
    /// <summary>Always contains a single entry.</summary>
    public WarehouseListEntity[] warehouse_list = [];
}

/// <summary>What the player owns, by tab.</summary>
public class WarehouseListEntity
{
    public WarehouseItemEntity[] item_list = [];
    public WarehouseItemEntity[] stren_list = [];
    public WarehouseItemEntity[] chara_piece_list = [];
}

public class WarehouseItemEntity
{
    public int item_id;

    /// <summary>90 marks a pack of other items.</summary>
    public int item_type;
    public int have_count;
    public string item_name = "";
    public int rarity;
    public string detail = "";
    public string illust_id = "";

    /// <summary>How many packs are needed for one use.</summary>
    public int group_item_cost_count;
    public string end_date = "";
    public string limit_date_text = "";

    /// <summary>For a ticket: the gacha in which it can be used.</summary>
    public int gacha_id;
}
