namespace VEM.Server;

/// <summary>A player's progress in all lists of missions.</summary>
[Document("missions")]
public sealed class MissionBook
{
    public sealed class Sheet
    {
        /// <summary>By mission id.</summary>
        public Dictionary<int, int> Progress { get; set; } = [];
        public HashSet<int> Received { get; set; } = [];

        /// <summary>Whether the campaign's completion reward was received.</summary>
        public bool IsCompleted { get; set; }
    }

    /// <summary>By list id.</summary>
    public Dictionary<int, PerRun<Sheet>> Sheets { get; set; } = [];

    /// <summary>The latest day on which the player visited the home screen.</summary>
    public DateOnly? LastVisit { get; set; }

    /// <summary>The day on which the player last returned after a long absence.</summary>
    public DateOnly? Return { get; set; }
}
