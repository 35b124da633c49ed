namespace VEM.Server;

/// <summary>A player's progress in all gachas.</summary>
[Document("gacha")]
public sealed class GachaBook
{
    /// <summary>By gacha id.</summary>
    public Dictionary<int, PerRun<GachaProgress>> Runs { get; set; } = [];

    /// <summary>The number of stamps, by stamp card id.</summary>
    public Dictionary<int, int> Stamps { get; set; } = [];

    /// <summary>Conversions that the player has not been shown yet.</summary>
    public List<TokenChange> Changes { get; set; } = [];
}

/// <summary>A player's progress in one run of a gacha.</summary>
public sealed class GachaProgress
{
    public bool IsSeen { get; set; }
    public int[] Chosen { get; set; } = [];

    /// <summary>How often each trade was used in total, by trade id.</summary>
    public Dictionary<int, int> Used { get; set; } = [];
    public Dictionary<int, DailyCount> UsedDaily { get; set; } = [];

    /// <summary>What its points and tickets have become at its end.</summary>
    public List<TokenChange> Converted { get; set; } = [];
}

/// <summary>Points or pick-up tickets of a run that is over, and what they were converted into.</summary>
public sealed record TokenChange(Reward From, Reward To, bool IsTicket);
