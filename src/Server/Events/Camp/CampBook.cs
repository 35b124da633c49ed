namespace VEM.Server;

/// <summary>The player's progress in the camp quest that is kept for longer than a day.</summary>
[Document("camp")]
public sealed class CampBook
{
    /// <summary>The stage of the released boss; 0 for none.</summary>
    public int Released { get; set; }
    public DateOnly ReleasedOn { get; set; }
    public int Tries { get; set; }

    /// <summary>The stage of the boss who has escaped, at midnight or after the last try, until the player is told; 0 for none.</summary>
    public int Escaped { get; set; }

    public bool HasBoss(DateOnly today) => Released > 0 && ReleasedOn == today;

    /// <summary>The number of bosses that have escaped since the last payment of the insurance.</summary>
    public int Insurance { get; set; }

    /// <summary>Which guides have been shown: true for that of the day with all camps.</summary>
    public HashSet<bool> Guides { get; set; } = [];
}
