namespace VEM.Server;

/// <summary>Which news a player has read.</summary>
[Document("news")]
public sealed class NewsBook
{
    /// <summary>The version of the news when the player last closed them.</summary>
    public int Number { get; set; }

    /// <summary>The pages that were opened. Null for older saves, in which closing the news counted as reading all of them.</summary>
    public HashSet<string>? Opened { get; set; }
}
