namespace VEM.Server;

/// <summary>What a player has received of the season passes.</summary>
[Document("season-passes")]
public sealed class SeasonPassBook
{
    /// <param name="Run">The number of the run that they are from.</param>
    public sealed record Leftover(int Run, Reward[] Rewards);

    /// <summary>By pass and track, how many steps have been paid. They are always paid in their order.</summary>
    public Dictionary<int, PerRun<Dictionary<int, int>>> Steps { get; set; } = [];

    /// <summary>By pass, what waits to be received.</summary>
    public Dictionary<int, Leftover> Left { get; set; } = [];
}
