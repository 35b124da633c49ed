namespace VEM.Network.Domain;

[Endpoint(ApiName.ShopList)]
public class ShopListRequestEntity : IRequest<ShopListRepository>
{
    /// <summary>1 purchase, 2 exchange.</summary>
    public int shop_type;
}

[Endpoint(ApiName.ShopList)]
public class ShopListRepository : IResult
{
    public ShopListResultEntity result = new();
}

public class ShopListResultEntity
{
    public ShopEntity[] shop_list = [];
    public CostEntity[] cost_mtrl_list = [];
}
