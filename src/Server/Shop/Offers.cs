using VEM.Network.Domain;

namespace VEM.Server;

/// <summary>The recommended products. The first exchange of each day makes them available in their shop for some hours.</summary>
sealed class Offers : IShopKeeper, IEndpoints, IEnvelopePart, IHomePart
{
    sealed record Offer(int Hours, [Asset("Sprites/Recommend/{0}.png")] string Picture, string Dialogue, Product Product);

    /// <param name="Shop">The shop, with its permanent products.</param>
    sealed record Table(Storefront Shop, Offer[] Offers);

    static readonly Table table = Tables.Read<Table>("World/Offers");

    public static void Begin(Call call)
    {
        var book = call.Player.Get<OfferBook>();
        if (call.Player.Get<TutorialBook>().IsInTutorial() || !book.Beginnings.TakeFirst(call.Today))
            return;
        (book.Began, book.Confirmed) = (call.Now, []);
    }

    /// <summary>The time until the next recommended product in stock expires; null if there is none.</summary>
    public static TimeSpan? FirstEnd(Call call) => InStock(call).Min(offer => offer.Product.Turn?.End - call.Now);

    public IEnumerable<Storefront> Fronts => [table.Shop];

    public IEnumerable<Storefront> Shops(Call call) =>
        [table.Shop with { Products = [.. Running(call).Select(offer => offer.Product), .. table.Shop.Products] }];

    public void Add(EndpointTable endpoints)
    {
        endpoints.On(ApiName.RecommendShopProductList, call => Describe(call, [.. InStock(call)]));
        endpoints.On<RecommendConfirmedRequestEntity>(ApiName.RecommendConfirmed, Confirm);
    }

    /// <summary>The client opens a popup for everything listed here, so products that the player has seen are left out.</summary>
    public void Fill(Call call, CommonRepository envelope)
    {
        HashSet<int> seen = call.Player.Get<OfferBook>().Confirmed;
        HomeRecommendShopProductListEntity unseen = Describe(call, [.. InStock(call).Where(offer => !seen.Contains(offer.Product.Id))]);
        (envelope.recommend_shop_product_list, envelope.cost_mtrl_list) = (unseen.recommend_shop_product_list, unseen.cost_mtrl_list);
    }

    public void Fill(Call call, HomeDataResultEntity home)
    {
        if (FirstEnd(call) is { } left)
            home.recommend_shop_data = new RecommendShopDataEntity
            {
                is_recommend_shop = 1,
                recommend_shop_limit_time_text = Countdown(left),
            };
    }

    static void Confirm(Call call, RecommendConfirmedRequestEntity request)
    {
        // All of them are pages of the same popup, so closing it marks all of them as seen.
        int[] shown = [.. Running(call).Select(offer => offer.Product.Id)];
        if (request.shop_id == table.Shop.Id && shown.Contains(request.product_id))
            call.Player.Get<OfferBook>().Confirmed.UnionWith(shown);
    }

    static IEnumerable<Offer> Running(Call call) =>
        call.Player.Get<OfferBook>() is not { Began: { } began, Beginnings.Day: var day }
            ? []
            : from offer in table.Offers
            let end = began.AddHours(offer.Hours)
            where began <= call.Now && call.Now < end
            select offer with
            {
                Product = offer.Product with { Turn = (Calendar.Find(Calendar.Day)!.RunOn(day), end) },
            };

    static IEnumerable<Offer> InStock(Call call) => Running(call).Where(offer => call.StockOf(table.Shop, offer.Product) != 0);

    static HomeRecommendShopProductListEntity Describe(Call call, Offer[] offers) =>
        new()
        {
            recommend_shop_product_list = [.. offers.Select(offer => Describe(call, offer))],
            cost_mtrl_list = call.CostsOf(offers.Select(offer => offer.Product)),
        };

    static RecommendShopProductListEntity Describe(Call call, Offer offer)
    {
        call.MarkShown(table.Shop, offer.Product);
        var product = call.Describe<ProductEntity>(table.Shop, offer.Product);
        return new RecommendShopProductListEntity
        {
            shop_id = table.Shop.Id,
            product_id = product.product_id,
            product_name = product.product_name,
            product_detail = product.product_detail,
            now_stock = product.now_stock,
            max_stock = product.max_stock,
            limit_time = Countdown(offer.Product.Turn!.Value.End - call.Now),
            cost_type = product.cost_type,
            cost_id = product.cost_id,
            cost_count = product.cost_count,
            dialogue = offer.Dialogue,
            illust_id = offer.Picture,
            product_illust_id = product.illust_id,
            product_detail_list = product.product_detail_list,
        };
    }

    /// <summary>Rounded up: at 0 the client sends a new request, and the product must have expired by then.</summary>
    static string Countdown(TimeSpan left)
    {
        int seconds = (int)Math.Ceiling(left.TotalSeconds);
        return $"{seconds / 3600:00}:{seconds / 60 % 60:00}:{seconds % 60:00}";
    }
}
