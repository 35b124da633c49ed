/*
 * Answers the requests of the shop screens and fills the shop's part of the home screen. The
 * handlers keep no state: they read the shops through Shopping's extension methods, and what a
 * player has seen or bought lies in the ShopBook. List records the products as shown, which Sell
 * checks before it takes the price, so a list request has to come before a purchase. Check marks a
 * shop as seen, which clears its new mark. GetProduct sells first and then builds the lists again,
 * so that they carry the new stock and balances.
 */
using VEM.Network.Domain;

namespace VEM.Server;

/// <summary>The shop's top screen, its two lists and their sales, and the balance of stones.</summary>
sealed class ShopEndpoints : IEndpoints, IHomePart
{
    /// <summary>
    /// As product_id, it means that the order is in bulk_exchange_product_list; select_count is
    /// then ignored.
    /// </summary>
    const int Bulk = -1;

    public void Add(EndpointTable table)
    {
        table.On(ApiName.ShopTop, call => Top(call));
        table.On<ShopListRequestEntity, ShopListResultEntity>(ApiName.ShopList, List);
        table.On<ShopCheckRequestEntity>(ApiName.ShopCheck, Check);
        table.On<GetProductRequestEntity, GetProductResultEntity>(ApiName.ShopGetProduct, GetProduct);
        // The call is discarded because the previews are looked up by the requested ids alone.
        table.On<ShopUnitDetailRequestEntity, ShopUnitListEntity>(ApiName.ShopUnitDetail, (_, request) =>
            new() { detail_unit_list = UnitEntities.Previews(request.unit_id) }
        );
        table.On(ApiName.StoneDetail, Stones);
    }

    /// <summary>
    /// Takes its values from Top, so the home screen and the shop's top screen can't disagree about
    /// what is new.
    /// </summary>
    public void Fill(Call call, HomeDataResultEntity home)
    {
        ShopTopEntity top = Top(call);
        home.shop_top_data = new HomeShopTopDara
        {
            purchase_new_batch = top.purchase_new_batch,
            purchase_limit_time_text = top.purchase_limit_time_text,
            exchange_new_batch = top.exchange_new_batch,
        };
        // The footer has one mark for both lists, so a new shop in either of them sets it.
        home.footer_data.shop_batch = Math.Max(top.purchase_new_batch, top.exchange_new_batch);
    }

    static ShopTopEntity Top(Call call)
    {
        var (purchases, exchanges) = (call.OpenShops(ShopKind.Purchase), call.OpenShops(ShopKind.Exchange));
        // An offer to this player comes before the shops, even if a shop closes sooner, and is
        // counted in hours instead of days.
        string purchaseEnd = Offers.FirstEnd(call) is { } left ? TimeText.HoursLeft(left) : FirstEnd(purchases);
        string exchangeEnd = FirstEnd(exchanges);
        return new ShopTopEntity
        {
            purchase_new_batch = purchases.Any(call.IsNew).AsFlag(),
            purchase_limit_time_text = purchaseEnd,
            purchase_limit_exists = (purchaseEnd.Length > 0).AsFlag(),
            exchange_new_batch = exchanges.Any(call.IsNew).AsFlag(),
            exchange_limit_time_text = exchangeEnd,
            exchange_limit_exists = (exchangeEnd.Length > 0).AsFlag(),
        };

        // MinBy passes over permanent shops, whose last day is null, as long as another shop has
        // one. If all are permanent it returns the first, for which DaysLeftOf gives ""; an empty
        // list gives "" too.
        string FirstEnd(Storefront[] shops) => shops.MinBy(shop => shop.LastDay(call)) is { } first ? call.DaysLeftOf(first) : "";
    }

    static ShopListResultEntity List(Call call, ShopListRequestEntity request)
    {
        var kind = (ShopKind)request.shop_type;
        // The list in the answer to a purchase doesn't count as shown: after midnight, the player would not notice that it has changed.
        foreach (Storefront shop in call.OpenShops(kind))
        foreach (Product product in shop.Products)
            call.MarkShown(shop, product);
        return Tabs(call, kind);
    }

    /// <summary>
    /// Unlisted shops give empty lists, as their features have their own screens. The costs of all
    /// tabs are merged into one list.
    /// </summary>
    static ShopListResultEntity Tabs(Call call, ShopKind kind)
    {
        Storefront[] shops = kind == ShopKind.Unlisted ? [] : call.OpenShops(kind);
        return new ShopListResultEntity
        {
            shop_list = [.. shops.Select(call.Describe)],
            cost_mtrl_list = call.CostsOf(shops.SelectMany(shop => shop.Products)),
        };
    }

    /// <summary>If the shop has closed in the meantime, there is nothing to mark as seen.</summary>
    static void Check(Call call, ShopCheckRequestEntity request)
    {
        if (call.FindShop(request.shop_id) is { } shop)
            call.MarkSeen(shop);
    }

    static GetProductResultEntity GetProduct(Call call, GetProductRequestEntity request)
    {
        // Sell refuses a shop that is not open, so the fallback to Unlisted doesn't get into an
        // answer.
        ShopKind kind = call.FindShop(request.shop_id)?.Kind ?? ShopKind.Unlisted;
        // Both forms become one list of pairs: product 5 with a count of 3 is [(5, 3)]. A Refusal
        // from Sell leaves the method here, before anything below runs.
        Receipt receipt = call.Sell(
            request.shop_id,
            request.product_id == Bulk
                ? [.. request.bulk_exchange_product_list.Select(order => (order.product_id, order.select_count))]
                : [(request.product_id, request.select_count)]
        );
        if (kind != ShopKind.Unlisted)
            Offers.Begin(call);
        ShopListResultEntity tabs = request.remove_shop_list == 1 ? new() : Tabs(call, kind);
        // Goods that went to the present box are listed together with those received directly;
        // send_present_box tells the client that there are some.
        Reward[] got = Reward.Sum(receipt.Rows.SelectMany(row => row.Received.Concat(row.Boxed)));
        return new()
        {
            shop_list = tabs.shop_list,
            cost_mtrl_list = tabs.cost_mtrl_list,
            get_product_data_list = [.. got.Select(call.AsProductDetail)],
            send_present_box = receipt.IsAnyBoxed.AsFlag(),
        };
    }

    /// <summary>
    /// Paid stones are kept in lots with their own expiry dates, and each lot becomes a row. Until
    /// must be set on them, or Value throws; AsBought sets it when they are sold.
    /// </summary>
    static StoneDetailResultEntity Stones(Call call) =>
        new()
        {
            free_stone_count = call.Held(ItemTable.Stone),
            paid_stone_count = call.Held(ItemTable.PaidStone),
            stone_detail_list =
            [
                .. call
                    .Player.Get<ItemBook>()
                    .Passing(call.Now)
                    .Where(lot => lot.Id == ItemTable.PaidStone)
                    .Select(lot => new StoneDetailEntity { expire_date = TimeText.LastMinute(lot.Until!.Value), amount = lot.Count }),
            ],
        };
}
