namespace VEM.Server;

/// <summary>What a player has read, of every kind of story.</summary>
[Document("story")]
public sealed class StoryBook
{
    public HashSet<int> Read { get; set; } = [];

    /// <summary>The episodes whose battle was fought to its end.</summary>
    public HashSet<int> Fought { get; set; } = [];

    /// <summary>The episodes whose key was paid, or which their event has released.</summary>
    public HashSet<int> Released { get; set; } = [];

    /// <summary>The parts that the player has seen open.</summary>
    public HashSet<int> SeenParts { get; set; } = [];
}
