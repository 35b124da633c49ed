namespace VEM.Server;

/// <summary>The shops that a player has seen, and what the player has bought. Setting the clock back doesn't refill the stock.</summary>
[Document("shops")]
public sealed class ShopBook
{
    /// <param name="Round">The number of the stock refill to which the count belongs.</param>
    public sealed record Tally(int Round, int Count);

    /// <summary>The number of the opening that the player last saw, by shop.</summary>
    public Dictionary<int, int> Seen { get; set; } = [];

    /// <summary>By shop and product.</summary>
    public Dictionary<int, Dictionary<int, Tally>> Bought { get; set; } = [];

    internal int CountOf(int shop, int product, Run? round, DateOnly today) => TallyOf(shop, product, round, today).Count;

    internal void Add(int shop, int product, Run? round, DateOnly today, int count)
    {
        Tally tally = TallyOf(shop, product, round, today);
        Bought.TryAdd(shop, []);
        Bought[shop][product] = tally with { Count = tally.Count + count };
    }

    Tally TallyOf(int shop, int product, Run? round, DateOnly today) =>
        Bought.GetValueOrDefault(shop)?.GetValueOrDefault(product) is { } tally && round?.Replaces(tally.Round, today) != true
            ? tally
            : new Tally(round?.Number ?? 0, 0);
}
