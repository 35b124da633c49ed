namespace VEM.Server;

/// <summary>The movies that a player has seen.</summary>
[Document("movies")]
public sealed class MovieBook
{
    public HashSet<int> Ids { get; set; } = [];

    /// <summary>The movies that have begun since the client last asked for the list.</summary>
    public HashSet<int> Begun { get; set; } = [];
}
