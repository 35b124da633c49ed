namespace VEM.Server;

/// <summary>What a player has done in world raids.</summary>
[Document("worldRaid")]
public sealed class RaidBook
{
    /// <summary>By their quests.</summary>
    public Dictionary<int, PerRun<RaidProgress>> Runs { get; set; } = [];
}

/// <summary>What a player has done in one run of a world raid, beside what all events keep.</summary>
public sealed class RaidProgress
{
    /// <summary>A character in one of the places for lending.</summary>
    public sealed record Loan(int Character, DateTimeOffset Since);

    /// <summary>Somebody else's character in a team.</summary>
    /// <param name="Lender">The open id.</param>
    public sealed record Guest(int Lender, int Character, int Place);

    /// <summary>The player came while it ran.</summary>
    public bool HasEntered { get; set; }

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

    /// <summary>Notes a fall as told, with its trophy for a player who has fought the boss.</summary>
    /// <returns>Whether it is news, and so to be rewarded.</returns>
    internal bool TakeFall(Call call, RaidBoss boss, RaidStep step)
    {
        bool isNews = Falls.Add(RaidFront.LifeOf(boss, step));
        if (isNews && Damage.TryGetValue(boss.Id, out long dealt))
            call.AwardTrophy(boss.Trophy, new TrophyFeat { Score = (int)Math.Min(dealt, int.MaxValue) });
        return isNews;
    }
}
