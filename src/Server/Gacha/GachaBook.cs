namespace VEM.Server;

/// <summary>All that a player has done at the gachas.</summary>
[Document("gacha")]
public sealed class GachaBook
{
    /// <summary>By gacha.</summary>
    public Dictionary<int, GachaProgress> Progress { get; set; } = [];

    /// <summary>By card.</summary>
    public Dictionary<int, int> Stamps { get; set; } = [];

    /// <summary>What the player has yet to be told.</summary>
    public List<TokenChange> Changes { get; set; } = [];
}

/// <summary>A player's share of one run of a gacha.</summary>
public sealed class GachaProgress
{
    public int Run { get; set; }
    public bool IsSeen { get; set; }
    public int[] Chosen { get; set; } = [];

    /// <summary>How often each trade was used in all.</summary>
    public Dictionary<int, int> Used { get; set; } = [];
    public Dictionary<int, DailyCount> UsedDaily { get; set; } = [];
}

/// <summary>Points or pick-up tickets of a run that is over, and what they have become.</summary>
public sealed record TokenChange(Reward From, Reward To, bool IsTicket);
