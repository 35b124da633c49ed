namespace VEM.Server;

/// <summary>The days on which a player has come, and the notices that the player has had enough of.</summary>
[Document("home.visits")]
public sealed class GreetingBook
{
    public DailyCount Daily { get; set; } = new();

    /// <summary>How many days there were.</summary>
    public int Days { get; set; }
    public HashSet<int> HiddenNotices { get; set; } = [];

    /// <summary>Has so far only been led through here by the tutorial.</summary>
    public bool IsNewcomer { get; set; }
}
