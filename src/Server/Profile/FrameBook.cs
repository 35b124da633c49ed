namespace VEM.Server;

/// <summary>The icon frames that a player owns.</summary>
[Document("frames")]
public sealed class FrameBook
{
    public HashSet<int> Ids { get; set; } = [];
}
