namespace VEM.Server;

/// <summary>The episodes that a player has read, of all kinds of stories.</summary>
[Document("story")]
public sealed class StoryBook
{
    public HashSet<int> Read { get; set; } = [];

    /// <summary>
    /// The scenarios that have been begun, and not reported as played yet, without the chapters that begin at home. Those that an earlier
    /// version has added may already be in <see cref="Read"/>: their rewards were given at the beginning.
    /// </summary>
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
