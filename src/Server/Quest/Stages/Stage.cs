namespace VEM.Server;

/// <summary>A battle that can be repeated: its enemies, its cost and its rewards. Every quest family has stages.</summary>
/// <param name="Level">About that of the characters who are a match for it.</param>
/// <param name="First">What is given once, by the rank that earns it.</param>
/// <param name="Ticket">What a challenge stage can be paid with instead of stamina.</param>
/// <param name="Title">Without one it is called as its encounter is.</param>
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
    /// <summary>Its family gives it, by the stage's place.</summary>
    public int Id { get; init; }

    /// <summary>A factor for the usual coins.</summary>
    public int Riches { get; init; } = 1;

    public string Name => Title ?? EncounterTable.Get(Encounter).Name;
    public bool IsChallenge => Ticket is not null;

    public Opposition Opposition() => EncounterTable.Get(Encounter).At(Level);

    /// <summary>The first rewards that lie above one rank, up to another.</summary>
    public IEnumerable<(int Rank, Reward Reward)> FirstRewards(int above = 0, int upTo = int.MaxValue) =>
        First
            .Where(each => each.Key > above && each.Key <= upTo)
            .OrderBy(each => each.Key)
            .SelectMany(each => each.Value.Select(reward => (each.Key, reward)));
}

/// <param name="Percent">The drop rate. Above 100, it can drop more than once in a run.</param>
public sealed record Drop(Reward Thing, int Percent = 100);
