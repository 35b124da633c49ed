namespace VEM.Server;

/// <summary>Friend points from the time before they were an item. The next day's friend points include them.</summary>
[Document("friend-points")]
public sealed class FriendPointBook
{
    public int Count { get; set; }
}
