namespace VEM.Server;

/// <summary>What a player has drawn from the events' boxes.</summary>
[Document("boxes")]
public sealed class BoxBook
{
    /// <summary>By their quests.</summary>
    public Dictionary<int, PerRun<BoxProgress>> Runs { get; set; } = [];
}

/// <summary>How far a player has drawn in one run of a box gacha.</summary>
public sealed class BoxProgress
{
    /// <summary>The number of the box that is drawn from; it goes on counting where the last box repeats.</summary>
    public int Lap { get; set; } = 1;

    /// <summary>By boxes and their rows, both from 0.</summary>
    public Dictionary<int, Dictionary<int, int>> Drawn { get; set; } = [];
}
