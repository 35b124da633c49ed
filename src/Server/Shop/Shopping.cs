namespace VEM.Server;

/// <summary>Finds the shops that are open to a player and their stock, and handles all sales.</summary>
public static class Shopping
{
    /// <summary>Paid stones expire at the end of the 150th day after the purchase.</summary>
    const int PaidStoneDays = 151;

    /// <summary>The shops of a list, in the order of their tabs.</summary>
    public static Storefront[] OpenShops(this Call call, ShopKind kind) =>
        [.. Open(call).Select(each => each.Shop).Where(shop => shop.Kind == kind).OrderBy(shop => shop.Order).ThenBy(shop => shop.Id)];

    /// <returns>Null for a closed shop.</returns>
    public static Storefront? FindShop(this Call call, int id) => Open(call).FirstOrDefault(each => each.Shop.Id == id).Shop;

    static IEnumerable<(Storefront Shop, IShopKeeper Keeper)> Open(Call call) =>
        from keeper in call.World.Features.All<IShopKeeper>()
        from shop in keeper.Shops(call)
        where !(shop.LastDay(call) < call.Today)
        select (shop, keeper);

    /// <summary>Whether the player has not seen it since it opened or, if it is a permanent one, since its last new product.</summary>
    public static bool IsNew(this Call call, Storefront shop) =>
        !call.Player.Get<ShopBook>().Seen.TryGetValue(shop.Id, out int seen)
        || (shop.Opening(call) is { } opening ? opening.Replaces(seen, call.Today) : Newest(call, shop) > seen);

    /// <summary>Whether the player has not seen a product that has come since their first day.</summary>
    internal static bool IsNew(this Call call, Storefront shop, Product product) =>
        IsLater(call, product)
        && call.IsNew(shop)
        && (shop.Opening(call) is not null || product.Added?.DayNumber > call.Player.Get<ShopBook>().Seen.GetValueOrDefault(shop.Id));

    internal static void MarkSeen(this Call call, Storefront shop)
    {
        if (call.IsNew(shop))
            call.Player.Get<ShopBook>().Seen[shop.Id] = shop.Opening(call)?.Number ?? Newest(call, shop);
    }

    static int Newest(Call call, Storefront shop) =>
        shop.Products.Where(product => IsLater(call, product)).Max(product => product.Added?.DayNumber) ?? 0;

    static bool IsLater(Call call, Product product) => product.Added > call.Player.Get<ProfileBook>().FirstDay;

    /// <summary>A frame that the player has already is sold out, however she got it.</summary>
    /// <returns><see cref="Product.Unlimited"/> for a product without a limit.</returns>
    public static int StockOf(this Call call, Storefront shop, Product product) =>
        product.Gives is [{ Kind: RewardKind.Frame } frame] && call.Held(frame) > 0 ? 0
        : product.Stock == Product.Unlimited || product.IsSurplus ? product.Stock
        : Math.Max(0, product.Stock - call.Bought(shop, product));

    /// <summary>How many the player has bought since the stock was last refilled.</summary>
    public static int Bought(this Call call, Storefront shop, Product product) =>
        call.Player.Get<ShopBook>().CountOf(shop.Id, product.Id, Round(call, shop, product), call.Today);

    internal static void MarkBought(this Call call, Storefront shop, Product product, int count) =>
        call.Player.Get<ShopBook>().Add(shop.Id, product.Id, Round(call, shop, product), call.Today, count);

    /// <returns>Null for a stock that is never refilled.</returns>
    static Run? Round(Call call, Storefront shop, Product product) =>
        product.Turn?.Round ?? (product.Refill is { } row ? call.RunOf(row) : shop.Opening(call));

    /// <inheritdoc cref="ShownRuns.MarkShown"/>
    internal static void MarkShown(this Call call, Storefront shop, Product product) =>
        call.MarkShown(ShownName(shop, product), Round(call, shop, product));

    static string ShownName(Storefront shop, Product product) => $"product {shop.Id}/{product.Id}";

    /// <summary>The rewards of one exchange, with the expiry dates that they would have now.</summary>
    internal static IEnumerable<Reward> GoodsOf(this Call call, Product product) =>
        product.Gives.Select(reward =>
            reward is { Kind: RewardKind.Item } && product.Keeps > 0
                ? reward with
                {
                    Until = call.AfterDays(product.Keeps),
                }
                : call.AsBought(reward)
        );

    /// <summary>Sets the expiry date of what has one by itself: paid stones, and items that end with a calendar row's run.</summary>
    internal static Reward AsBought(this Call call, Reward reward) =>
        reward is not { Kind: RewardKind.Item, Until: null } ? reward
        : reward.Id == ItemTable.PaidStone ? reward with { Until = call.AfterDays(PaidStoneDays) }
        : ItemTable.Get(reward.Id).Period is { } period ? reward with { Until = call.EndOf(call.RunOf(period).Last) }
        : reward;

    /// <summary>Sells all products in an order, or none of them.</summary>
    /// <exception cref="Refusal">The order can't be fulfilled; the player sees the reason.</exception>
    public static Receipt Sell(this Call call, int shopId, params IReadOnlyList<(int Product, int Count)> orders)
    {
        if (Open(call).FirstOrDefault(each => each.Shop.Id == shopId) is not ({ } shop, { } keeper))
            throw Refusal.Notice("このショップは終了しました。");
        if (orders.Count == 0 || orders.DistinctBy(order => order.Product).Count() < orders.Count)
            throw Refusal.Notice("選択内容が正しくありません。");
        (Product Product, int Count)[] lines = [.. orders.Select(order => (InStock(call, shop, order.Product, order.Count), order.Count))];
        call.Pay([.. lines.SelectMany(line => keeper.Price(call, shop, line.Product, line.Count))]);
        Receipt receipt = call.Grant([.. lines.SelectMany(line => call.GoodsOf(line.Product).Select(goods => goods.Times(line.Count)))]);
        foreach (var (product, count) in lines)
        {
            call.MarkBought(shop, product, count);
            keeper.Sold(call, shop, product, count);
            call.Did(DeedKind.ProductBought, shop.Id, count);
        }
        return receipt;
    }

    static Product InStock(Call call, Storefront shop, int id, int count)
    {
        Product product = Array.Find(shop.Products, each => each.Id == id) ?? throw Refusal.Notice("この商品は販売を終了しました。");
        if (count < 1)
            throw Refusal.Notice("個数が正しくありません。");
        call.RequireShown(ShownName(shop, product), Round(call, shop, product));
        return call.StockOf(shop, product) is var stock && (stock == Product.Unlimited || count <= stock)
            ? product
            : throw Refusal.Notice("在庫が足りません。");
    }
}
