namespace VEM.Server;

/// <summary>How much of the news a player has read.</summary>
[Document("news")]
public sealed class NewsBook
{
    /// <summary>That of the table when the player last closed the news.</summary>
    public int Number { get; set; }

    /// <summary>The pages that were opened. Null for a player of the time when closing the news counted as reading them all.</summary>
    public HashSet<string>? Opened { get; set; }
}
