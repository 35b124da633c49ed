/*
 * Sells raid tickets for items, at prices that follow a fixed list for each offer. The offers in
 * WorldRaidTable become the products of one static storefront, and a product's id leads back to
 * its price list. How many the player has already bought decides where in that list the next
 * exchange starts. Price and Describe both read the remainder from PricesLeft, so the cost shown
 * and the cost charged agree.
 */
using VEM.Network.Domain;

namespace VEM.Server;

/// <summary>Exchanges items for tickets of a world raid. The prices rise with each exchange on the same day.</summary>
sealed class RaidTicketShop : IShopKeeper, IEndpoints
{
    static WorldRaidTable Table => WorldRaidTable.Values;

    static readonly Storefront shop = new(Table.TicketShop, ShopKind.Unlisted, "チケット交換", [.. Table.TicketOffers.Select(AsProduct)]);

    public void Add(EndpointTable table) =>
        table.On<WorldRaidEventTicketRecoveryInfoRequest, WorldRaidEventTicketRecoveryEntity>(ApiName.WorldRaidTicketRecoveryInfo, Offers);

    public IEnumerable<Storefront> Fronts => [shop];

    /// <summary>
    /// Adds up the next prices one by one, since one purchase can cross a rise. With prices 1, 1,
    /// 2, 3 and one ticket already bought, two more cost 1 + 2 = 3.
    /// </summary>
    public Reward[] Price(Call call, Storefront of, Product product, int count) =>
        [product.Price with { Count = PricesLeft(call, product).Take(count).Sum() }];

    static WorldRaidEventTicketRecoveryEntity Offers(Call call, WorldRaidEventTicketRecoveryInfoRequest request)
    {
        call.VisitEvent(request.quest_id, EventKind.WorldRaid).DemandRunning();
        return new()
        {
            shop_id = shop.Id,
            cost_mtrl_list = call.CostsOf(shop.Products),
            product_list = [.. shop.Products.Select(product => Describe(call, product))],
        };
    }

    /// <summary>The client multiplies a single price by the count, so it can't exchange more than are available at this price.</summary>
    static WorldRaidProductEntity Describe(Call call, Product product)
    {
        call.MarkShown(shop, product);
        var entity = call.Describe<WorldRaidProductEntity>(shop, product);
        // When all are bought, the last price stays on show with a stock of 0. With prices 1, 1, 2
        // and one bought, this gives a cost of 1, now_stock 1 and max_stock 2.
        entity.cost_count = PricesLeft(call, product).DefaultIfEmpty(PricesOf(product)[^1]).First();
        entity.now_stock = PricesLeft(call, product).Count(price => price == entity.cost_count);
        entity.max_stock = PricesOf(product).Count(price => price == entity.cost_count);
        entity.cost_detail_list =
        [
            .. PricesOf(product)
                .Select(
                    (price, before) =>
                        new CostDetailData
                        {
                            start_count = before + 1,
                            end_count = before + 1,
                            cost_count = price,
                        }
                ),
        ];
        return entity;
    }

    /// <summary>
    /// The id is the offer's index plus 1, which PricesOf reverses. Stock equals the number of
    /// prices, so each ticket in stock has its own price.
    /// </summary>
    static Product AsProduct(WorldRaidTable.TicketOffer offer, int index) =>
        new(index + 1, [Reward.Item(Table.Ticket)], Reward.Item(offer.Item, offer.Prices[0]), "ちけっと")
        {
            Stock = offer.Prices.Length,
            Refill = Calendar.Day,
        };

    static int[] PricesOf(Product product) => Table.TicketOffers[product.Id - 1].Prices;

    static IEnumerable<int> PricesLeft(Call call, Product product) => PricesOf(product).Skip(call.Bought(shop, product));
}
