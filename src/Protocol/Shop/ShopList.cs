/*
 * Requests the shops of one type. The cost_id of each product refers to cost_mtrl_list, which all
 * shops of the answer share.
 */
namespace VEM.Network.Domain;

public class ShopListRequestEntity : IRequest<ShopListRepository>
{
    /// <summary>1 purchase, 2 exchange.</summary>
    public int shop_type;
}

public class ShopListRepository : IResult
{
    public ShopListResultEntity result = new();
}

public class ShopListResultEntity
{
    public ShopEntity[] shop_list = [];
    public CostEntity[] cost_mtrl_list = [];
}
