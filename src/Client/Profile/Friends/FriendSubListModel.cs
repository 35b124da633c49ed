namespace VEM.Profile;

/// <summary>The players of one tab, with the numbers of followed players and of followers.</summary>
public sealed class FriendSubListModel(FriendListTabType tab, FriendListEntity entity)
{
    public FriendListTabType TabType => tab;
    public List<FriendDataModel> Players { get; } = [.. entity.user_list.Select(user => new FriendDataModel(user, tab))];
    public int FollowCount { get; private set; } = entity.follow_count;
    public int MaxFollowCount => entity.max_follow_count;
    public int FollowerCount => entity.follower_count;
    public int MaxFollowerCount => entity.max_follower_count;

    /// <summary>
    /// Updates the list after the player has followed or unfollowed somebody. The list isn't fetched again, because the server would return
    /// other recommendations.
    /// </summary>
    /// <param name="change">1 if the player now follows this person, -1 if the player has stopped.</param>
    public void NoteFollow(string openId, int change)
    {
        FollowCount += change;
        if (change > 0)
            Players.RemoveAll(player => player.OpenId == openId);
    }
}
