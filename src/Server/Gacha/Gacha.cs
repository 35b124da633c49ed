namespace VEM.Server;

/// <summary>The numbers are the wire's <c>gacha_type</c>.</summary>
public enum GachaKind
{
    Normal = 1,
    StepUp = 2,
    Ticket = 3,
    Select = 4,
    Tutorial = 91,
}

/// <param name="Art">Names its background and its logo.</param>
/// <param name="Steps">Only a step-up has more than one.</param>
public sealed record Gacha(
    int Id,
    GachaKind Kind,
    string Name,
    [Asset("Sprites/Gacha/Bg/{0}_back.png", "Sprites/Gacha/Bg/{0}_front.png", "Sprites/Gacha/Bg/{0}_logo.png")] string Art,
    [Asset("Sprites/Banner/S/{0}.png")] string Banner,
    GachaStep[] Steps
)
{
    /// <summary>The calendar row with whose runs it begins afresh; null for one that stays.</summary>
    [KeyOf(typeof(Calendar))]
    public string? Period { get; init; }

    /// <summary>It is offered only while the player can pay for it.</summary>
    public bool IsForHolders { get; init; }

    /// <summary>Those who come more often; where the player chooses, those who can be chosen.</summary>
    [KeyOf(typeof(CharacterTable))]
    public int[] PickUps { get; init; } = [];

    /// <summary>How many pick-ups the player chooses; 0 where all count.</summary>
    public int Choice { get; init; }

    /// <summary>One comes with each character drawn.</summary>
    public GachaToken? Points { get; init; }

    /// <summary>It is exchanged for one of the pick-ups.</summary>
    public GachaToken? Ticket { get; init; }
    public Lottery? Lottery { get; init; }

    [KeyOf(typeof(StampCard))]
    public int? StampCard { get; init; }

    /// <summary>What its notes say before those that hold for all.</summary>
    public string[] Notes { get; init; } = [];

    internal IEnumerable<GachaTrade> Trades => Steps.SelectMany(step => step.Trades);
}

/// <param name="Rates">Of three stars, two and one, in parts of <see cref="Chance.Certain"/>.</param>
/// <param name="TenthRates">Those of the last of ten; null where no trade draws ten.</param>
public sealed record GachaStep(GachaTrade[] Trades, int[] Rates, int[]? TenthRates = null);

/// <summary>An item that a gacha gives for its own shop.</summary>
/// <param name="Becomes">What each one that is left turns into when the gacha's run is over.</param>
public sealed record GachaToken([KeyOf(typeof(ItemTable))] int Item, int Shop, Reward? Becomes = null);

/// <summary>Lots that come on top of draws. When the gacha's run is over, each wins one of the prizes.</summary>
public sealed record Lottery([KeyOf(typeof(ItemTable))] int Item, Lottery.Prize[] Prizes)
{
    public sealed record Prize(string Name, Reward Reward, int Weight);
}
