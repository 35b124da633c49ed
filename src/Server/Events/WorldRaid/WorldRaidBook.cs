namespace VEM.Server;

/// <summary>The player's progress in world raids.</summary>
[Document("worldRaid")]
public sealed class WorldRaidBook
{
    /// <summary>Indexed by quest.</summary>
    public Dictionary<int, PerRun<RaidProgress>> Runs { get; set; } = [];
}

/// <summary>The player's progress in one run of a world raid, in addition to that of all events.</summary>
public sealed class RaidProgress
{
    /// <summary>A character at one of the positions for lending.</summary>
    public sealed record Loan(int Character, DateTimeOffset Since);

    /// <summary>A character of another player in a team.</summary>
    /// <param name="Lender">The open id.</param>
    public sealed record Guest(int Lender, int Character, int Place);

    /// <summary>Whether the player has entered the raid during the run.</summary>
    public bool HasEntered { get; set; }

    /// <summary>The step that the map has shown last. The player still fights in this step if the raid has advanced.</summary>
    public RaidStep Told { get; set; } = RaidStep.FirstBosses;

    /// <summary>The stage that was released with a ticket; 0 for none.</summary>
    public int Released { get; set; }

    /// <summary>The lives of bosses whose defeat has been announced and rewarded.</summary>
    public HashSet<string> Falls { get; set; } = [];

    /// <summary>The damage by boss.</summary>
    public Dictionary<int, long> Damage { get; set; } = [];

    /// <summary>In the order of their positions, without gaps.</summary>
    public List<Loan> Loans { get; set; } = [];

    /// <summary>Indexed by team.</summary>
    public Dictionary<int, Guest> Guests { get; set; } = [];

    /// <summary>Marks a defeat as announced. Gives the trophy if the player has fought the boss.</summary>
    /// <returns>Whether it was not announced before, so that it must be rewarded.</returns>
    internal bool TakeFall(Call call, RaidBoss boss, RaidStep step)
    {
        bool isNews = Falls.Add(RaidFront.LifeOf(boss, step));
        if (isNews && Damage.TryGetValue(boss.Id, out long dealt))
            call.AwardTrophy(boss.Trophy, new TrophyFeat { Score = (int)Math.Min(dealt, int.MaxValue) });
        return isNews;
    }
}
