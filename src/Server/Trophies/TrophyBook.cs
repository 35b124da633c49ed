namespace VEM.Server;

/// <summary>A player's trophies.</summary>
[Document("trophies")]
public sealed class TrophyBook
{
    /// <summary>By trophy, the best feat that has won it.</summary>
    public Dictionary<int, TrophyFeat> Won { get; set; } = [];
}
