namespace VEM.Server;

/// <summary>
/// A feature whose shops can't be written as a table, because they depend on the player, their prices rise, or they give something that
/// isn't a reward. Stock, payment and rewards are handled for it. All other shops are rows in <c>content/World/Shops</c>.
/// </summary>
public interface IShopKeeper : IFeature
{
    /// <summary>
    /// All its shops, so that tables can name them. Products that depend on the player may be missing. The ids must be unique among all
    /// features.
    /// </summary>
    IEnumerable<Storefront> Fronts { get; }

    /// <summary>The shops as this player sees them now.</summary>
    IEnumerable<Storefront> Shops(Call call) => Fronts;

    /// <summary>The total price of several exchanges. It may throw a <see cref="Refusal"/>.</summary>
    Reward[] Price(Call call, Storefront shop, Product product, int count) => [product.Price.Times(count)];

    /// <summary>Called after the price was paid and the rewards were given.</summary>
    void Sold(Call call, Storefront shop, Product product, int count) { }
}
