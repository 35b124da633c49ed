namespace VEM.Server;

/// <summary>The player's draws from the events' boxes.</summary>
[Document("boxes")]
public sealed class BoxBook
{
    /// <summary>Indexed by quest.</summary>
    public Dictionary<int, PerRun<BoxProgress>> Runs { get; set; } = [];
}

/// <summary>The player's progress in one run of a box gacha.</summary>
public sealed class BoxProgress
{
    /// <summary>The number of the current box. It continues when the last box repeats.</summary>
    public int Lap { get; set; } = 1;

    /// <summary>How many were drawn, by box and row, both counted from 0.</summary>
    public Dictionary<int, Dictionary<int, int>> Drawn { get; set; } = [];
}
