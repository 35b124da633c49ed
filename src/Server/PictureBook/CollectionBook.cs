namespace VEM.Server;

/// <summary>The picture book entries that a player has looked at. All other unlocked ones are marked as new.</summary>
[Document("book")]
public sealed class CollectionBook
{
    /// <summary>The names of the voice clips.</summary>
    public HashSet<string> Voices { get; set; } = [];

    /// <summary>The types of the replayed scenes, by character.</summary>
    public Dictionary<int, int[]> Directions { get; set; } = [];
    public HashSet<int> Equipment { get; set; } = [];
    public HashSet<int> Stills { get; set; } = [];
}
