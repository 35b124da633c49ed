namespace VEM.Server;

/// <summary>The season pass rewards that a player has received.</summary>
[Document("season-passes")]
public sealed class SeasonPassBook
{
    /// <param name="Run">The number of the run to which they belong.</param>
    public sealed record Leftover(int Run, Reward[] Rewards);

    /// <summary>The number of steps received, by pass and track. Steps are always received in order.</summary>
    public Dictionary<int, PerRun<Dictionary<int, int>>> Steps { get; set; } = [];

    /// <summary>By pass: what earlier versions of the game recorded for the time after the run.</summary>
    public Dictionary<int, Leftover> Left { get; set; } = [];
}
