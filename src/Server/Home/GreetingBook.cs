namespace VEM.Server;

/// <summary>The days on which a player has visited, and the notices that the player has hidden.</summary>
[Document("home.visits")]
public sealed class GreetingBook
{
    public DailyCount Daily { get; set; } = new();

    /// <summary>The number of days with a visit.</summary>
    public int Days { get; set; }

    /// <summary>The permanent ones.</summary>
    public HashSet<int> HiddenNotices { get; set; } = [];

    /// <summary>The number of the run in which each of the others was hidden.</summary>
    public Dictionary<int, int> HiddenInRun { get; set; } = [];

    /// <summary>Whether the player has only seen the home screen during the tutorial so far.</summary>
    public bool IsNewcomer { get; set; }
}
