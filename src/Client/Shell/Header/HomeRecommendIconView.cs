namespace VEM.Header;

/// <summary>The icon of the recommended products, with the remaining time of the one that ends first.</summary>
[FromTemplate]
public class HomeRecommendIconView : Component
{
    VEMTextLabel counterText = null!;

    Countdown counter;
    bool isRefreshing;

    protected override void Awake() => counter = new Countdown(counterText) { Left = counter.Left };

    public void UpdateCount(string time) => (counter.Left, isRefreshing) = (TimeStringToInt(time), false);

    public int TimeStringToInt(string time) => Countdown.Seconds(time);

    public void UpdateShow(bool show) => Object.SetActive(show);

    protected override void Update()
    {
        counter.Tick(Clock.Passed);
        // The server rounds the time up. So at 0 the offer has ended, and the server has a new list.
        if (counter.Left <= 0 && !isRefreshing)
            SetCountZeroAction().Forget();
    }

    /// <summary>Asks the server for the remaining offers. If that fails, it doesn't ask again.</summary>
    public async Task SetCountZeroAction()
    {
        isRefreshing = true;
        var answer = await RepositoryClient.Tell<RecommendShopProductListRepository>(ApiName.RecommendShopProductList, new RequestBase());
        if (answer is null || IsDestroyed)
            return;
        RecommendShopProductListEntity[] products = answer.result.recommend_shop_product_list;
        HeaderController.UpdateRecommendIcon(products.Length > 0);
        if (products.Length > 0)
            counter.Left = products.Min(product => TimeStringToInt(product.limit_time));
        if (RepositoryClient.Get(ApiName.Common) is CommonRepository common)
            HeaderController.InjectData(common.user_data);
        isRefreshing = false;
    }
}
