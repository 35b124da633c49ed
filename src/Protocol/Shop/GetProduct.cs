namespace VEM.Network.Domain;

/// <summary>Buys or exchanges one product, or several at once.</summary>
[Endpoint(ApiName.ShopGetProduct)]
public class GetProductRequestEntity : IRequest
{
    /// <summary>Stands in <see cref="product_id"/> and <see cref="select_count"/> when several products are meant.</summary>
    public const int Bulk = -1;

    public int shop_id;
    public int product_id;
    public int select_count;

    /// <summary>1 when the caller does not read the shops of the answer.</summary>
    public int remove_shop_list;
    public GetProductList[] bulk_exchange_product_list = [];

    public GetProductRequestEntity() { }

    public GetProductRequestEntity(int shopId, int productId, int selectCount, int removeShopList, GetProductList[]? bulkList)
    {
        shop_id = shopId;
        product_id = productId;
        select_count = selectCount;
        remove_shop_list = removeShopList;
        bulk_exchange_product_list = bulkList ?? [];
    }
}

/// <summary>One product of a bulk exchange.</summary>
public class GetProductList
{
    public int product_id;
    public int select_count;
}

[Endpoint(ApiName.ShopGetProduct)]
public class GetProductRepository : IResult
{
    public GetProductResultEntity result = new();
}

public class GetProductResultEntity
{
    /// <summary>The shops again, with their new stock.</summary>
    public ShopEntity[] shop_list = [];
    public CostEntity[] cost_mtrl_list = [];
    public ProductDetailEntity[] get_product_data_list = [];
    public int send_present_box;
}
