namespace VEM.Network.Domain;

/// <summary>One shop with its products.</summary>
public class ShopEntity
{
    public int shop_id;
    public string shop_name = "";
    public string shop_end_text = "";
    public string banner_id = "";
    public string banner_text = "";

    /// <summary>1 if the player has not seen the shop yet.</summary>
    public int notice_flg;
    public ProductEntity[] product_list = [];
    public MoveButtonEntity move_button = new();

    /// <summary>1 if an exchange for <see cref="cost_count_caution_limit"/> or more needs a second confirmation.</summary>
    public int display_caution_flg;
    public int cost_count_caution_limit;
    public int order_no;
}

/// <summary>A link to another screen.</summary>
public class MoveButtonEntity
{
    public int move_type;
    public int move_value;
    public int move_value_2;
}
