namespace VEM.Server;

/// <summary>What waits for a player in the present box, and what was taken from it last.</summary>
[Document("presents")]
public sealed class PresentBook
{
    public const int HistoryLength = 100;

    /// <summary>What the box says that it holds. Nothing is thrown away beyond it: what comes joins what waits of the same.</summary>
    public const int Capacity = 999;

    public int LastId { get; set; }
    public List<Present> Waiting { get; set; } = [];

    /// <summary>The oldest first.</summary>
    public List<ReceivedPresent> History { get; set; } = [];
}
