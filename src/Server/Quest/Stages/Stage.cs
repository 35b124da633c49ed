namespace VEM.Server;

/// <summary>A battle that can be repeated, with its enemies, cost and rewards. All quest families have stages.</summary>
/// <param name="Level">Roughly the level that the player's characters need.</param>
/// <param name="First">The first-clear rewards, by the rank that is required for them.</param>
/// <param name="Ticket">The item that pays for a challenge stage instead of stamina.</param>
/// <param name="Title">Its name; if null, the name of its encounter is used.</param>
public sealed record Stage(
    [KeyOf(typeof(EncounterTable))] string Encounter,
    int Level,
    int Stamina,
    Dictionary<int, Reward[]> First,
    Drop[] Drops,
    Reward? Ticket = null,
    string? Title = null
)
{
    /// <summary>Assigned by its family, according to its position.</summary>
    public int Id { get; init; }

    /// <summary>A factor for the usual number of coins.</summary>
    public int Riches { get; init; } = 1;

    public string Name => Title ?? EncounterTable.Get(Encounter).Name;
    public bool IsChallenge => Ticket is not null;

    public EncounterAtLevel Opposition() => EncounterTable.Get(Encounter).At(Level);

    /// <summary>The first-clear rewards for the ranks above one rank, up to another.</summary>
    public IEnumerable<(int Rank, Reward Reward)> FirstRewards(int above = 0, int upTo = int.MaxValue) =>
        First
            .Where(each => each.Key > above && each.Key <= upTo)
            .OrderBy(each => each.Key)
            .SelectMany(each => each.Value.Select(reward => (each.Key, reward)));
}

/// <param name="Percent">The drop rate. Above 100, it can drop several times in one run.</param>
public sealed record Drop(Reward Thing, int Percent = 100)
{
    /// <summary>What comes in every run. A drop that takes luck counts once.</summary>
    public Reward Certain => Thing.Times(Math.Max(1, Percent / 100));
}
