namespace VEM.Shop;

/// <summary>The products that the server recommends to the player, one on each page. There must be at least one.</summary>
public sealed class PopupRecommendModel(RecommendShopProductListEntity[] products, CostEntity[] costs)
    : PopupModel(PopupLayer.Third, PopupButtons.CrossAndClose, autoHide: true)
{
    const int MostRewards = 8;

    public IReadOnlyList<RecommendShopProductListEntity> RecommendList => products;

    /// <summary>
    /// Whether the player has opened the popup with the button on the home screen. In that case, the server isn't informed that the
    /// products were seen.
    /// </summary>
    public bool CallHome { get; init; }

    public override bool IsShownOnce => !CallHome;

    public int Page { get; private set; }

    public RecommendShopProductListEntity Current => products[Page];

    public CostModel Cost => Purse.For(Current.cost_id, costs).Cost;

    public IReadOnlyList<ProductModel.DetailModel> Rewards =>
        [.. Current.product_detail_list.Take(MostRewards).Select(ProductModel.DetailModel.Of)];

    /// <summary>The time until the first of the offers ends.</summary>
    public string FirstLimitTime => products.MinBy(product => Countdown.Seconds(product.limit_time))!.limit_time;

    /// <summary>Turns the pages. The first page follows the last one.</summary>
    public void UpdatePage(int step) => Page = (Page + step + products.Length) % products.Length;
}
