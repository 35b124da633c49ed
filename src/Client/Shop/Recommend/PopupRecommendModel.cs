namespace VEM.Shop;

/// <summary>The products that the server recommends to the player, one on each page; there is at least one.</summary>
public sealed class PopupRecommendModel(RecommendShopProductListEntity[] products, CostEntity[] costs)
    : PopupModel(PopupLayer.Third, PopupButtons.CrossAndClose, autoHide: true)
{
    const int MostRewards = 8;

    public IReadOnlyList<RecommendShopProductListEntity> RecommendList => products;

    /// <summary>The player has asked for them at home, so the server need not hear that they were seen.</summary>
    public bool CallHome { get; init; }

    public int Page { get; private set; }

    public RecommendShopProductListEntity Current => products[Page];

    public CostModel Cost => Purse.For(Current.cost_id, costs).Cost;

    public IReadOnlyList<ProductModel.DetailModel> Rewards =>
        [.. Current.product_detail_list.Take(MostRewards).Select(ProductModel.DetailModel.Of)];

    /// <summary>The time left for the product that ends first.</summary>
    public string FirstLimitTime => products.MinBy(product => Countdown.Seconds(product.limit_time))!.limit_time;

    /// <summary>The first page follows the last.</summary>
    public void UpdatePage(int step) => Page = (Page + step + products.Length) % products.Length;
}
