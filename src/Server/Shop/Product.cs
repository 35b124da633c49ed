namespace VEM.Server;

/// <summary>One offer of a shop.</summary>
/// <param name="Id">Names it within its shop.</param>
/// <param name="Gives">For one exchange; the first stands for all in lists.</param>
/// <param name="Price">An item. Paid stones make up for free ones, but not the other way round.</param>
/// <param name="Reading">Its name in hiragana.</param>
public sealed record Product(int Id, Reward[] Gives, Reward Price, string Reading)
{
    public const int Unlimited = -1;

    /// <summary>Without one it is named after what it gives; the same holds for the text.</summary>
    public string? Name { get; init; }

    public string? Text { get; init; }

    /// <summary>Only purchases have pictures of their own, unless they bring a character: she is what the player looks for.</summary>
    [Asset("Sprites/Shop/Product/{0}.png")]
    public string Picture { get; init; } = "";

    /// <summary>The price of a character for who has her already: she only becomes pieces.</summary>
    public Reward? PriceAgain { get; init; }

    public int Stock { get; init; } = Unlimited;

    /// <summary>The calendar row with whose runs the stock is filled again; without one, when the shop opens anew.</summary>
    [KeyOf(typeof(Calendar))]
    public string? Refill { get; init; }

    public bool IsFeatured { get; init; }

    /// <summary>For one that came later than its shop. It is marked while its shop is new to the player.</summary>
    public DateOnly? Added { get; init; }

    /// <summary>For how many days the items that it gives can be used, that of the exchange included; 0 for ever.</summary>
    public int Keeps { get; init; }

    /// <summary>For a product that is offered to this player for a limited time, each time with new stock.</summary>
    internal (int Number, DateTimeOffset End)? Turn { get; init; }
}
