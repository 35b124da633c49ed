namespace VEM.Server;

/// <summary>The list in which a shop is a tab. The numbers are the protocol's <c>shop_type</c>.</summary>
public enum ShopKind
{
    /// <summary>Not in any list: its feature has its own screen for the products.</summary>
    Unlisted = 0,
    Purchase = 1,
    Exchange = 2,
}

/// <param name="Products">In the order in which they are shown.</param>
public sealed record Storefront(int Id, ShopKind Kind, string Name, Product[] Products) : ICheckedRow
{
    [Asset("Sprites/Banner/S/{0}.png")]
    public string Banner { get; init; } = "";

    /// <summary>Its position among the tabs, in ascending order; shops with the same number are sorted by id.</summary>
    public int Order { get; init; }

    /// <summary>The calendar row whose runs open it, with full stock each time; null for a permanent shop.</summary>
    [KeyOf(typeof(Calendar))]
    public string? Period { get; init; }

    /// <summary>For how many days it stays open after a run has ended.</summary>
    public int Lingers { get; init; }

    /// <summary>Where the shop's button leads. A link to an event also allows bulk exchanges.</summary>
    public Link Link { get; init; } = Link.None;

    /// <summary>The number of exchanges at once from which the player must confirm; 0 for never.</summary>
    public int CautionFrom { get; init; }

    string ICheckedRow.Label => $"{Id} {Name}";

    IEnumerable<string> ICheckedRow.Faults()
    {
        foreach (var (id, count) in Products.CountBy(product => product.Id))
        {
            if (count > 1)
                yield return $"{count} products have the id {id}.";
        }
        foreach (Product product in Products)
        {
            if (product.Gives.Length == 0)
                yield return $"The product {product.Id} gives nothing.";
            if (product.Price.Kind != RewardKind.Item)
                yield return $"The product {product.Id} can only cost an item, not {product.Price}.";
        }
    }

    /// <summary>Null for a permanent shop.</summary>
    public DateOnly? LastDay(Call call) => Period is null ? null : call.RunOf(Period).Last.AddDays(Lingers);

    /// <summary>The run with which it last opened; null for a permanent shop.</summary>
    internal Run? Opening(Call call) => Period is null ? null : call.RunOf(Period);
}
