namespace VEM.Server;

/// <summary>One product of a shop.</summary>
/// <param name="Id">Unique within its shop.</param>
/// <param name="Gives">The rewards of one exchange; lists show the first one.</param>
/// <param name="Price">The item and its count. Paid stones can replace free ones, but not the other way round.</param>
/// <param name="Reading">Its name in hiragana.</param>
public sealed record Product(int Id, Reward[] Gives, Reward Price, string Reading)
{
    public const int Unlimited = -1;

    /// <summary>If null, the name of the first reward is used. The same applies to the text.</summary>
    public string? Name { get; init; }

    public string? Text { get; init; }

    /// <summary>Only purchases have their own picture. Those with a character show her instead.</summary>
    [Asset("Sprites/Shop/Product/{0}.png")]
    public string Picture { get; init; } = "";

    /// <summary>The price of a character for players who own her already and only get pieces.</summary>
    public Reward? PriceAgain { get; init; }

    public int Stock { get; init; } = Unlimited;

    /// <summary>The calendar row whose runs refill the stock; if null, it is refilled when the shop opens again.</summary>
    [KeyOf(typeof(Calendar))]
    public string? Refill { get; init; }

    public bool IsFeatured { get; init; }

    /// <summary>The date on which it was added to an existing shop. It is marked as new until the player has seen the shop.</summary>
    public DateOnly? Added { get; init; }

    /// <summary>For how many days its items can be used, today included; 0 for no limit.</summary>
    public int Keeps { get; init; }

    /// <summary>
    /// For a product that is offered to this player for a limited time: the day on which it began, which resets the stock, and its end.
    /// </summary>
    internal (Run Round, DateTimeOffset End)? Turn { get; init; }

    /// <summary>Whether the stock is what this player has too much of now, however often it was exchanged before.</summary>
    internal bool IsSurplus { get; init; }
}
