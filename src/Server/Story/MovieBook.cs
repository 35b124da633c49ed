namespace VEM.Server;

/// <summary>The movies that a player has seen.</summary>
[Document("movies")]
public sealed class MovieBook
{
    public HashSet<int> Ids { get; set; } = [];
}
