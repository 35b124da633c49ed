namespace VEM.Shop;

/// <summary>One offer of a shop.</summary>
public partial class ProductModel
{
    /// <summary>Its place in the server's list.</summary>
    public int Index { get; private set; }
    public int Id { get; private set; }

    /// <summary>The item that it is paid with.</summary>
    public int CostId { get; private set; }

    /// <summary>The price of one exchange.</summary>
    public int CostCount { get; private set; }

    /// <summary>Exchanges left; -1 for no limit.</summary>
    public int NowStock { get; private set; }

    /// <summary>-1 for no limit.</summary>
    public int MaxStock { get; private set; }

    public void InjectData(ProductEntity record, int index)
    {
        (Index, Id) = (index, record.product_id);
        (CostId, CostCount) = (record.cost_id, record.cost_count);
        (NowStock, MaxStock) = (record.now_stock, record.max_stock);
    }
}
