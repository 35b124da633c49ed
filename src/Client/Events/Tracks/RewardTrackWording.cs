namespace VEM.Events;

/// <summary>The texts and the look of a reward track's popup, which depend on what the track counts.</summary>
/// <param name="Head">The text before the current count.</param>
/// <param name="Need">The text above the count that a step requires.</param>
public sealed record RewardTrackWording(string Title, string Head, string Need)
{
    /// <summary>The name of the stamp on a received step; "" for a plain mark.</summary>
    public string Stamp { get; init; } = "";

    /// <summary>
    /// Whether the track counts for all players together. If so, a note says that the count was taken when the event's main screen was
    /// opened.
    /// </summary>
    public bool IsAllPerson { get; init; }

    /// <summary>Whether the rewards' names are in italics.</summary>
    public bool IsSlanted { get; init; }
}
