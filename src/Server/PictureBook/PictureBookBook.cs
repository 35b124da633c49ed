namespace VEM.Server;

/// <summary>What a player has looked at in the picture book. Whatever is open and not named here is new.</summary>
[Document("book")]
public sealed class PictureBookBook
{
    /// <summary>By their clips.</summary>
    public HashSet<string> Voices { get; set; } = [];

    /// <summary>The types of direction, by character.</summary>
    public Dictionary<int, int[]> Directions { get; set; } = [];
    public HashSet<int> Equipment { get; set; } = [];
    public HashSet<int> Stills { get; set; } = [];
}
