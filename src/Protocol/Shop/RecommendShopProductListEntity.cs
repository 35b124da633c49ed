namespace VEM.Network.Domain;

/// <summary>One product that the game recommends to the player.</summary>
public class RecommendShopProductListEntity
{
    public int shop_id;
    public int product_id;
    public string product_name = "";
    public string product_detail = "";
    public int now_stock;
    public int max_stock;

    /// <summary>The remaining time, hours:minutes:seconds.</summary>
    public string limit_time = "";
    public int cost_type;
    public int cost_id;
    public int cost_count;
    public int recommend_type;
    public string dialogue = "";
    public string illust_id = "";
    public string product_illust_id = "";
    public ProductDetailEntity[] product_detail_list = [];
}
