namespace VEM.Network.Domain;

/// <summary>Buys or exchanges one product, or several at once.</summary>
public class GetProductRequestEntity : IRequest<GetProductRepository>
{
    public int shop_id;

    /// <summary>-1 for several products at once; the same for <see cref="select_count"/>.</summary>
    public int product_id;
    public int select_count;

    /// <summary>1 if the answer doesn't have to contain the shops.</summary>
    public int remove_shop_list;
    public GetProductList[] bulk_exchange_product_list = [];
}

/// <summary>One product of several.</summary>
public class GetProductList
{
    public int product_id;
    public int select_count;
}

public class GetProductRepository : IResult
{
    public GetProductResultEntity result = new();
}

public class GetProductResultEntity
{
    /// <summary>The shops with their new stock.</summary>
    public ShopEntity[] shop_list = [];
    public CostEntity[] cost_mtrl_list = [];
    public ProductDetailEntity[] get_product_data_list = [];
    public int send_present_box;
}
