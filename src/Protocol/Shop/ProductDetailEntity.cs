namespace VEM.Network.Domain;

/// <summary>One reward of a product, for each unit that is bought.</summary>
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

    /// <summary>The item that replaces a character that the player already has.</summary>
    public string convert_item_illust_id = "";
    public int convert_item_count;
    public int is_boy;

    /// <summary>The end of the period in which the item can be used.</summary>
    public string end_date = "";
    public string limit_date_text = "";
    public int is_expiration_alert;

    /// <summary>For exclusive equipment: the character who can wear it.</summary>
    public int equip_unit_illust_id;
    public int equip_unit_init_rarity;
    public int equip_limit_break_count;
    public int equip_max_limit_break_count;
    public int is_equip_awake;
    public int equip_resonance_count;
    public int equip_max_resonance_count;

    /// <summary>Only used for equipment.</summary>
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
