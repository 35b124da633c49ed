namespace VEM.Server;

/// <summary>The music that a player has chosen for the home screen.</summary>
[Document("home.music")]
public sealed class HomeMusicBook
{
    public string Id { get; set; } = HomeTable.Values.Music;
}
