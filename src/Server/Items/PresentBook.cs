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

    /// <summary>Those that expired last, in case that was only under a wrong clock.</summary>
    public List<Present> Expired { get; set; } = [];

    /// <summary>The oldest first.</summary>
    public List<ReceivedPresent> History { get; set; } = [];

    /// <summary>Takes out what has expired.</summary>
    internal void Sort(DateTimeOffset now)
    {
        ILookup<bool, Present> all = Expired.Concat(Waiting).ToLookup(present => present.HasEnded(now));
        (Waiting, Expired) = ([.. all[false]], [.. all[true].TakeLast(HistoryLength)]);
    }
}
