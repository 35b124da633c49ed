namespace VEM.Server;

/// <summary>How far a player is in every list of missions.</summary>
[Document("missions")]
public sealed class MissionBook
{
    public sealed class Sheet
    {
        /// <summary>By mission.</summary>
        public Dictionary<int, int> Progress { get; set; } = [];
        public HashSet<int> Received { get; set; } = [];

        /// <summary>A campaign's completion reward is taken.</summary>
        public bool IsCompleted { get; set; }
    }

    /// <summary>By list.</summary>
    public Dictionary<int, PerRun<Sheet>> Sheets { get; set; } = [];

    /// <summary>The latest day on which the player has come home.</summary>
    public DateOnly? LastVisit { get; set; }

    /// <summary>The day on which the player last came back after a long time away.</summary>
    public DateOnly? Return { get; set; }
}
