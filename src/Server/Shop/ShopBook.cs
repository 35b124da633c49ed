namespace VEM.Server;

/// <summary>The shops that a player has seen, and what the player has bought. Setting the clock back doesn't refill the stock.</summary>
[Document("shops")]
public sealed class ShopBook
{
    /// <summary>The number of the opening that the player last saw, by shop; for a permanent one, the day of its newest product.</summary>
    public Dictionary<int, int> Seen { get; set; } = [];

    /// <summary>By shop and product, since the stock was last refilled.</summary>
    public Dictionary<int, Dictionary<int, PerRun<int>>> Bought { get; set; } = [];

    internal int CountOf(int shop, int product, Run? round, DateOnly today) =>
        Bought.GetValueOrDefault(shop) is { } products && products.ContainsKey(product) ? products.Of(product, round, today) : 0;

    internal void Add(int shop, int product, Run? round, DateOnly today, int count)
    {
        Bought.TryAdd(shop, []);
        int before = Bought[shop].Of(product, round, today);
        Bought[shop][product].Value = before + count;
    }
}
