namespace VEM.Server;

/// <summary>The unlocks that a player has been shown. Each screen shows each of them once.</summary>
[Document("quest.unlocks")]
public sealed class UnlockBook
{
    public HashSet<string> Listed { get; set; } = [];
    public HashSet<string> OnTop { get; set; } = [];
}
