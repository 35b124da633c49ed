namespace VEM.Server;

/// <summary>The list in which a shop is a tab. The numbers are the wire's <c>shop_type</c>.</summary>
public enum ShopKind
{
    /// <summary>No list shows it: its feature offers its products on a screen of its own.</summary>
    Unlisted = 0,
    Purchase = 1,
    Exchange = 2,
}

/// <summary>Where a shop's button leads.</summary>
/// <param name="Move">As in the client's <c>MoveType</c>. An event's (99) also lets the player exchange in bulk.</param>
/// <param name="Value">For an event its quest; <paramref name="Second"/> is then its type.</param>
public sealed record ShopLink(int Move = 0, int Value = 0, int Second = 0);

/// <param name="Products">In the order in which they are shown.</param>
public sealed record Storefront(int Id, ShopKind Kind, string Name, Product[] Products)
{
    [Asset("Sprites/Banner/S/{0}.png")]
    public string Banner { get; init; } = "";

    /// <summary>Its place among the tabs, the lowest first; equals stand by their ids.</summary>
    public int Order { get; init; }

    /// <summary>The calendar row with whose runs it opens, each time new and with fresh stock; null for one that stays.</summary>
    [KeyOf(typeof(Calendar))]
    public string? Period { get; init; }

    /// <summary>For how many days it stays open after a run.</summary>
    public int Lingers { get; init; }

    public ShopLink Link { get; init; } = new();

    /// <summary>From how many exchanges at once the player is asked again; 0 for never.</summary>
    public int CautionFrom { get; init; }

    /// <summary>Null for a shop that stays.</summary>
    public DateOnly? LastDay(Call call) => Period is null ? null : call.RunOf(Period).Last.AddDays(Lingers);

    /// <summary>Rises each time that it opens anew.</summary>
    internal int Opening(Call call) => Period is null ? 0 : call.RunOf(Period).Number;
}
