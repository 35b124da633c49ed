namespace VEM.Server;

/// <summary>The presents in a player's present box, and those received last.</summary>
[Document("presents")]
public sealed class PresentBook
{
    public const int HistoryLength = 100;

    /// <summary>
    /// The capacity shown in the box. Presents beyond it aren't lost: they are merged with equal ones, or added if there are none.
    /// </summary>
    public const int Capacity = 999;

    public int LastId { get; set; }
    public List<Present> Waiting { get; set; } = [];

    /// <summary>The oldest first.</summary>
    public List<ReceivedPresent> History { get; set; } = [];
}
