namespace VEM.Server;

/// <summary>What of the camp quest outlasts a day.</summary>
[Document("camp")]
public sealed class CampBook
{
    /// <summary>The stage of the one boss who is released, or 0.</summary>
    public int Released { get; set; }
    public DateOnly ReleasedOn { get; set; }
    public int Tries { get; set; }

    public bool HasBoss(DateOnly today) => Released > 0 && ReleasedOn == today;

    /// <summary>The bosses who have got away since the insurance has last paid.</summary>
    public int Insurance { get; set; }

    /// <summary>The guides that have been shown, by whether they are that of the day of all camps.</summary>
    public HashSet<bool> Guides { get; set; } = [];
}
