namespace VEM.Server;

/// <summary>The screens whose guide a player has seen.</summary>
[Document("guides")]
public sealed class GuideBook
{
    public HashSet<int> Ids { get; set; } = [];
}
