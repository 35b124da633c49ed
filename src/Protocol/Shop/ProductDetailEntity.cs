namespace VEM.Network.Domain;

/// <summary>One reward row of a product: what the player gets for each unit bought.</summary>
public class ProductDetailEntity
{
    public int reward_type;
    public int reward_id;
    public int reward_count;
    public int have_count;
    public string reward_name = "";
    public int rarity;
    public string illust_id = "";
    public string detail = "";
    public int attr_type;
    public int role;
    public int is_group_item;

    /// <summary>The piece that a character turns into when the player already owns her.</summary>
    public string convert_item_illust_id = "";
    public int convert_item_count;
    public int is_boy;

    /// <summary>End of the item's period of use.</summary>
    public string end_date = "";
    public string limit_date_text = "";
    public int is_expiration_alert;

    /// <summary>The character that a piece of equipment belongs to.</summary>
    public int equip_unit_illust_id;
    public int equip_unit_init_rarity;
    public int equip_limit_break_count;
    public int equip_max_limit_break_count;
    public int is_equip_awake;
    public int equip_resonance_count;
    public int equip_max_resonance_count;

    /// <summary>Read for equipment only.</summary>
    public DetailEquipDataEntity? equip_data;
    public UnitRarityUpCostEntity[] unit_rarity_up_cost_list = [];
}

/// <summary>One growth step of a character bought as pieces; the costs of successive steps add up.</summary>
public class UnitRarityUpCostEntity
{
    public int rarity;
    public int unique_skill_lv;
    public int cost_count;
}
