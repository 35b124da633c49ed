namespace VEM.Server;

/// <summary>
/// A feature whose shops no table can say: they depend on the player, their prices rise, or they give what is no reward. Stock,
/// payment and grant are done for it. Plain shops are rows in <c>content/World/Shops</c> instead.
/// </summary>
public interface IShopKeeper : IFeature
{
    /// <summary>As this player finds them now. No id may be another shop's.</summary>
    IEnumerable<Storefront> Shops(Call call);

    /// <summary>The total price of several exchanges. Can refuse them.</summary>
    Reward[] Price(Call call, Storefront shop, Product product, int count) => [product.Price.Times(count)];

    /// <summary>The price is paid and the rewards are given.</summary>
    void Sold(Call call, Storefront shop, Product product, int count) { }
}
