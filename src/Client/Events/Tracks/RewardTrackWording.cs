namespace VEM.Events;

/// <summary>How a reward track's popup speaks of what the track counts.</summary>
/// <param name="Head">Stands before the count.</param>
/// <param name="Need">Stands over what each step needs.</param>
public sealed record RewardTrackWording(string Title, string Head, string Need)
{
    /// <summary>The mark of a received step, by its name among the stamps; "" is the plain one.</summary>
    public string Stamp { get; init; } = "";

    /// <summary>All players count together, and a note says that their total lags.</summary>
    public bool IsAllPerson { get; init; }

    /// <summary>The rewards' names are set in italics.</summary>
    public bool IsSlanted { get; init; }
}
