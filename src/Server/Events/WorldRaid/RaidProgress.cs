namespace VEM.Server;

/// <summary>What a player has done in one run of a world raid, beside what all events keep.</summary>
public sealed class RaidProgress
{
    /// <summary>A character in one of the places for lending.</summary>
    public sealed record Loan(int Character, DateTimeOffset Since);

    /// <summary>Somebody else's character in a team.</summary>
    /// <param name="Lender">The open id.</param>
    public sealed record Guest(int Lender, int Character, int Place);

    /// <summary>The step that the map has shown last. The player fights in it, also when the raid has gone on.</summary>
    public RaidStep Told { get; set; } = RaidStep.FirstBosses;

    /// <summary>The stage that a ticket has paid for; 0 for none.</summary>
    public int Released { get; set; }

    /// <summary>The lives of bosses whose fall has been told and rewarded.</summary>
    public HashSet<string> Falls { get; set; } = [];

    /// <summary>By the bosses that the player has fought.</summary>
    public Dictionary<int, long> Damage { get; set; } = [];

    /// <summary>Without gaps, from the first place.</summary>
    public List<Loan> Loans { get; set; } = [];

    /// <summary>By their teams.</summary>
    public Dictionary<int, Guest> Guests { get; set; } = [];
}

[Document("worldRaid")]
public sealed class RaidBook
{
    /// <summary>By their quests.</summary>
    public Dictionary<int, PerRun<RaidProgress>> Runs { get; set; } = [];
}
