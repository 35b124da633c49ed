namespace VEM.Server;

/// <summary>The lines of the home screen that a player has heard, by the ids that the client sends.</summary>
[Document("home.voices")]
public sealed class HomeVoiceBook
{
    public HashSet<int> Ids { get; set; } = [];
}
