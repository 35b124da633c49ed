namespace VEM.Server;

/// <summary>The home screen's lines that a player has heard, by the client's ids.</summary>
[Document("home.voices")]
public sealed class HomeVoiceBook
{
    public HashSet<int> Ids { get; set; } = [];
}
