namespace VEM.Network.Domain;

/// <summary>One reward: an item, a character, a piece of equipment or a sister.</summary>
public class RewardItemEntity
{
    public int reward_type;
    public int reward_id;
    public string reward_name = "";
    public int reward_count;
    public int have_count;
    public string reward_illust_id = "";
    public int attr_type;
    public int role;
    public int rarity;
    public string detail = "";
    public int is_group_item;

    /// <summary>Null for anything but equipment.</summary>
    public DetailEquipDataEntity? equip_data;
}

/// <summary>A period of time; both ends are "" when the server gives none.</summary>
public class PeriodEntity
{
    public string start_date = "";
    public string end_date = "";
}

public class MaterialEntity
{
    public int item_id;
    public string item_name = "";
    public string detail = "";
    public int rarity;
    public int have_count;
    public int eff_value;
    public string illust_id = "";
}

public class CostEntity
{
    public int cost_type;
    public int item_type;
    public int item_id;
    public string item_name = "";
    public int item_count;
    public string illust_id = "";
    public int rarity;
    public string detail = "";
}

public class UnlockCostItemEntity
{
    public int item_id;
    public string illust_id = "";
    public int cost_count;
    public int have_count;
    public string item_name = "";
}
