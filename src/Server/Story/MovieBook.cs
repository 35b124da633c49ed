namespace VEM.Server;

/// <summary>The movies that a player has seen.</summary>
[Document("movies")]
public sealed class MovieBook
{
    public HashSet<int> Ids { get; set; } = [];

    /// <summary>Those that have begun at least once.</summary>
    public HashSet<int> Begun { get; set; } = [];
}
