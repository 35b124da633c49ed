namespace VEM.Server;

/// <summary>Points that other players have brought before there was an item for them. The next report adds them to it.</summary>
[Document("friend-points")]
public sealed class FriendPointBook
{
    public int Count { get; set; }
}
