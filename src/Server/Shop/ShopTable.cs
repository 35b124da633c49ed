namespace VEM.Server;

/// <summary>The shops that are the same for everybody, from <c>content/World/Shops</c>.</summary>
public static class ShopTable
{
    static readonly IReadOnlyDictionary<int, Storefront> shops = Tables.ReadRows("World/Shops", (Storefront shop) => shop.Id);

    /// <summary>The shops of all features, by their ids.</summary>
    static readonly Lazy<Dictionary<int, Storefront>> everywhere = new(() =>
        new Features([]).All<IShopKeeper>().SelectMany(keeper => keeper.Fronts).ToDictionary(shop => shop.Id)
    );

    public static IEnumerable<Storefront> All => shops.Values;

    /// <summary>Finds a shop, open or not. It can also be one that a feature keeps.</summary>
    public static Storefront? Find(int id) => everywhere.Value.GetValueOrDefault(id);

    /// <summary>A permanent shop and product that sells something, for links; null if there is none.</summary>
    public static (int Shop, int Product)? Selling(Reward thing) =>
        (
            from shop in All
            where shop is { Kind: ShopKind.Exchange, Period: null }
            from product in shop.Products
            where product.Gives is [var only] && (only.Kind, only.Id) == (thing.Kind, thing.Id)
            select ((int, int)?)(shop.Id, product.Id)
        ).FirstOrDefault();

    sealed class Keeper : IShopKeeper
    {
        /// <summary>The exchange that also takes what a player no longer needs.</summary>
        const int MedalShopId = 2001;

        public IEnumerable<Storefront> Fronts => shops.Values;

        public IEnumerable<Storefront> Shops(Call call) =>
            shops.Values.Select(shop =>
                shop.Id == MedalShopId ? shop with { Products = [.. shop.Products, .. CharacterShops.Returns(call), .. Leftovers.Of(call)] }
                : shop.Products.Any(product => SellsCharacter(product) || product.PriceAgain is not null)
                    ? shop with
                    {
                        Products = [.. Fitting(call, shop)],
                    }
                : shop
            );

        /// <summary>
        /// Returns the shop's products at this player's prices, without the characters of whom the player needs no more pieces.
        /// </summary>
        static IEnumerable<Product> Fitting(Call call, Storefront shop) =>
            shop
                .Products.Where(product => !SellsCharacter(product) || !CharacterShops.IsComplete(call, product.Gives[0].Id))
                .Select(product => Offer(call, product));

        static bool SellsCharacter(Product product) => product.Gives is [{ Kind: RewardKind.Character }];

        static Product Offer(Call call, Product product) =>
            product.PriceAgain is { } price && call.Held(product.Gives[0]) > 0 ? product with { Price = price } : product;
    }
}
