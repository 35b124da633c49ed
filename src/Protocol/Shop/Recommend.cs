namespace VEM.Network.Domain;

public class RecommendShopProductListRepository : IResult
{
    public HomeRecommendShopProductListEntity result = new();
}

public class HomeRecommendShopProductListEntity
{
    public RecommendShopProductListEntity[] recommend_shop_product_list = [];
    public CostEntity[] cost_mtrl_list = [];
}

/// <summary>Tells the server that the player has seen a recommended product.</summary>
public class RecommendConfirmedRequestEntity : IRequest<RecommendConfirmedRepository>
{
    public int shop_id;
    public int product_id;
}

public class RecommendConfirmedRepository : EmptyRepository;

/// <summary>The recommended products, as a part of the home answer.</summary>
public class RecommendShopDataEntity
{
    public int is_recommend_shop;

    /// <summary>The remaining time, hours:minutes:seconds.</summary>
    public string recommend_shop_limit_time_text = "";
}
