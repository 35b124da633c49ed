namespace VEM.Server;

/// <summary>The frames that a player has.</summary>
[Document("frames")]
public sealed class FrameBook
{
    public HashSet<int> Ids { get; set; } = [];
}
