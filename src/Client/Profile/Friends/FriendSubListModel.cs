namespace VEM.Profile;

/// <summary>One tab's players, with the counters that came with them.</summary>
public sealed class FriendSubListModel(FriendListTabType tab, FriendListEntity entity)
{
    public FriendListTabType TabType => tab;
    public List<FriendDataModel> Players { get; } = [.. entity.user_list.Select(user => new FriendDataModel(user, tab))];
    public int FollowCount { get; private set; } = entity.follow_count;
    public int MaxFollowCount => entity.max_follow_count;
    public int FollowerCount => entity.follower_count;
    public int MaxFollowerCount => entity.max_follower_count;

    /// <summary>Keeps recommendations true without asking for others.</summary>
    /// <param name="change">1 for a follow, -1 for the end of one.</param>
    public void NoteFollow(string openId, int change)
    {
        FollowCount += change;
        if (change > 0)
            Players.RemoveAll(player => player.OpenId == openId);
    }
}
