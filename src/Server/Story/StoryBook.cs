namespace VEM.Server;

/// <summary>The episodes that a player has read, of all kinds of stories.</summary>
[Document("story")]
public sealed class StoryBook
{
    public HashSet<int> Read { get; set; } = [];

    /// <summary>The openings of events that have been sent, and not reported as played yet.</summary>
    public HashSet<int> Begun { get; set; } = [];

    /// <summary>The episodes whose battle was finished.</summary>
    public HashSet<int> Fought { get; set; } = [];

    /// <summary>The battles whose reward has been given, but not been announced yet.</summary>
    public HashSet<int> Won { get; set; } = [];

    /// <summary>The episodes that the player has paid for, or that their event has unlocked.</summary>
    public HashSet<int> Released { get; set; } = [];

    /// <summary>The parts whose unlock animation the player has seen.</summary>
    public HashSet<int> SeenParts { get; set; } = [];
}
