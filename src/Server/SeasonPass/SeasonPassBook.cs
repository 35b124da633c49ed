namespace VEM.Server;

/// <summary>The season pass rewards that a player has received.</summary>
[Document("season-passes")]
public sealed class SeasonPassBook
{
    /// <summary>The number of steps received, by pass and track. Steps are always received in order.</summary>
    public Dictionary<int, PerRun<Dictionary<int, int>>> Steps { get; set; } = [];
}
