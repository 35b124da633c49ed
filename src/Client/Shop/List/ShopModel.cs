namespace VEM.Shop;

/// <summary>One shop, which is a tab of the list.</summary>
public sealed class ShopModel(ShopEntity record, CostEntity[] costs, ShopType type) : PlainListItemModel(record.shop_id)
{
    /// <summary>The item type of a character's pieces. The header doesn't show prices of this type.</summary>
    const int PieceItemType = 16;

    public string ShopEndText => record.shop_end_text;

    public string BannerText => record.banner_text;

    public string BannerPath => $"Assets/AssetBundles/Sprites/Banner/S/{record.banner_id}.png";

    public int OrderNo => record.order_no;

    public MoveButtonEntity MoveButton { get; } = record.move_button ?? new();

    public bool OffersBulk => MoveButton.move_type == (int)MoveType.Event;

    public ShopFilterType FilterType => ShopListUtitlity.ShopIdToShopFilterType(record.shop_id);

    public bool Selected { get; set; }

    public bool IsNew { get; private set; } = record.notice_flg == 1;

    /// <summary>All products of the shop. Those that are sold out come last.</summary>
    public IReadOnlyList<ProductModel> BaseProducts { get; } =
    [
        .. (record.product_list ?? [])
            .Select(product => new ProductModel(product, costs) { ShopType = type })
            .OrderBy(product => product.IsSoldOut),
    ];

    public bool IsValidProduct => BaseProducts.Any(product => !product.IsSoldOut);

    /// <summary>Returns whether the player must confirm this number of exchanges a second time.</summary>
    public bool IsHeadsUp(int count) => record.display_caution_flg == 1 && count >= record.cost_count_caution_limit;

    public ProductModel? Find(int productId) => BaseProducts.FirstOrDefault(product => product.GetIdValue() == productId);

    public void DisableIsNew()
    {
        IsNew = false;
        foreach (ProductModel product in BaseProducts)
            product.IsNew = false;
    }

    /// <summary>
    /// Returns the items with which the products are paid for, as the header shows them: without characters' pieces, and with free and paid
    /// stones as one amount, which comes first.
    /// </summary>
    public IEnumerable<CostModel> HeaderCosts(int totalStones)
    {
        if (BaseProducts.Any(product => product.CostsStones))
        {
            var stones = new CostModel();
            stones.InjectData(new CostEntity { illust_id = "item_0001001", item_count = totalStones });
            yield return stones;
        }
        // Use the server's order. In `BaseProducts`, the order changes when a product is sold out, and the header must not change with it.
        IEnumerable<ProductModel> products = (record.product_list ?? []).Select(product => Find(product.product_id)!);
        foreach (ProductModel product in products.DistinctBy(product => product.CostId))
        {
            if (!product.CostsStones && product.Purse.Cost.GetItemTypeValue() != PieceItemType)
                yield return product.Purse.Cost;
        }
    }
}
