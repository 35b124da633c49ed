namespace VEM.Server;

/// <summary>The numbers are the protocol's <c>gacha_type</c>.</summary>
public enum GachaKind
{
    Normal = 1,
    StepUp = 2,
    Ticket = 3,
    Select = 4,
    Tutorial = 91,
}

/// <param name="Art">The name of its background and its logo.</param>
/// <param name="Steps">Only a step-up gacha has more than one.</param>
public sealed record Gacha(
    int Id,
    GachaKind Kind,
    string Name,
    [Asset("Sprites/Gacha/Bg/{0}_back.png", "Sprites/Gacha/Bg/{0}_front.png", "Sprites/Gacha/Bg/{0}_logo.png")] string Art,
    [Asset("Sprites/Banner/S/{0}.png")] string Banner,
    GachaStep[] Steps
) : ICheckedRow
{
    /// <summary>The calendar row whose runs reset it; null for a permanent gacha.</summary>
    [KeyOf(typeof(Calendar))]
    public string? Period { get; init; }

    /// <summary>Whether the gacha is only listed while the player can pay for it, as with tickets.</summary>
    public bool IsForHolders { get; init; }

    /// <summary>The pick-up characters, whose rate is higher. Where the player chooses them, the candidates.</summary>
    [KeyOf(typeof(CharacterTable))]
    public int[] PickUps { get; init; } = [];

    /// <summary>How many pick-ups the player chooses; 0 when all of them apply.</summary>
    public int Choice { get; init; }

    /// <summary>The player gets one for each character drawn.</summary>
    public GachaToken? Points { get; init; }

    /// <summary>It can be exchanged for one of the pick-up characters.</summary>
    public GachaToken? Ticket { get; init; }
    public Lottery? Lottery { get; init; }

    [KeyOf(typeof(StampCard))]
    public int? StampCard { get; init; }

    /// <summary>Its own notes, which are shown before those of every gacha.</summary>
    public string[] Notes { get; init; } = [];

    internal IEnumerable<GachaTrade> Trades => Steps.SelectMany(step => step.Trades);

    string ICheckedRow.Label => $"{Id} {Name}";

    IEnumerable<string> ICheckedRow.Faults()
    {
        if (Steps.Length == 0 || (Steps.Length > 1 && Kind != GachaKind.StepUp))
            yield return $"It needs one of \"steps\", not {Steps.Length}. Only the kind \"stepUp\" has several.";
        foreach (int[] rates in Steps.SelectMany(step => new[] { step.Rates, step.TenthRates }).OfType<int[]>())
        {
            if (rates.Length != GachaOdds.TopRarity || rates.Any(rate => rate < 0) || rates.Sum() != Chance.Certain)
                yield return $"The rates [{string.Join(", ", rates)}] must be three whose sum is {Chance.Certain}.";
        }
        foreach (var (id, count) in Trades.CountBy(trade => trade.Id))
        {
            if (count > 1)
                yield return $"{count} of its \"trades\" have the id {id}.";
        }
        foreach (var (who, count) in PickUps.CountBy(who => who))
        {
            if (count > 1)
                yield return $"{count} of its \"pickUps\" are {who}.";
        }
        if (Steps.Any(step => step.Trades.Length == 0))
            yield return "A step without \"trades\" has no button.";
        if (Choice > PickUps.Length)
            yield return $"The player can't choose {Choice} from {PickUps.Length} of \"pickUps\".";
    }
}

/// <param name="Rates">The rates of three, two and one stars, in parts of <see cref="Chance.Certain"/>.</param>
/// <param name="TenthRates">The rates of the last draw of ten; null where no trade draws ten.</param>
public sealed record GachaStep(GachaTrade[] Trades, int[] Rates, int[]? TenthRates = null);

/// <summary>An item that a gacha gives, and that is spent in the gacha's own shop.</summary>
/// <param name="Becomes">What each unspent one is converted into when the gacha's run is over.</param>
public sealed record GachaToken([KeyOf(typeof(ItemTable))] int Item, [KeyOf(typeof(ShopTable))] int Shop, Reward? Becomes = null);

/// <summary>Lottery tickets that come with draws. When the gacha's run is over, each ticket wins one of the prizes.</summary>
public sealed record Lottery([KeyOf(typeof(ItemTable))] int Item, Lottery.Prize[] Prizes)
{
    public sealed record Prize(string Name, Reward Reward, int Weight);
}
