namespace VEM.Network.Domain;

/// <summary>One product of a shop.</summary>
public class ProductEntity
{
    public int product_id;
    public string product_name = "";
    public string product_name_kana = "";
    public string product_detail = "";
    public string stock_reset_text = "";
    public int is_new;
    public int is_feature;
    public int now_stock;

    /// <summary>0 or less for an unlimited number. Then <see cref="now_stock"/> isn't used.</summary>
    public int max_stock;
    public string illust_id = "";
    public string limit_time = "";
    public int cost_type;

    /// <summary>Refers to the entry of the answer's cost list with the number that the player has.</summary>
    public int cost_id;
    public int cost_count;
    public int order_no;

    /// <summary>When the product was added.</summary>
    public string start_date = "";
    public int equip_limit_break_count;
    public int is_equip_unit_have;
    public int is_piece_unit_have;
    public int unit_init_rarity;
    public int unit_attr_type;
    public int unit_camp;
    public int[] unit_camp_list = [];
    public int unit_role;
    public int unit_attack_type;
    public int unit_affiliation;

    /// <summary>The first one is the product's main reward.</summary>
    public ProductDetailEntity[] product_detail_list = [];
}
