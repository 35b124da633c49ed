namespace VEM.Server;

/// <summary>A player's trophies.</summary>
[Document("trophies")]
public sealed class TrophyBook
{
    /// <summary>The best record for each trophy, by trophy id.</summary>
    public Dictionary<int, TrophyFeat> Won { get; set; } = [];
}
