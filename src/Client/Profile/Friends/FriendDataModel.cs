namespace VEM.Profile;

/// <summary>A player in one of the friend lists.</summary>
public sealed class FriendDataModel(FriendUserEntity entity, FriendListTabType tab)
{
    public string UserName => entity.user_name;
    public int Rank => entity.rank;
    public int TotalPower => entity.total_power;
    public string OpenId => entity.open_id;
    public bool MutualFollows => entity.mutual_follows.IsSet();
    public string LastLoginText => entity.last_login_text;
    public string Comment => entity.comment;
    public ProfilePreviewIconModel Favorite { get; } = ProfilePreviewIconModel.Of(entity.profile_unit);
    public FriendListTabType TabType => tab;

    /// <summary>Whether the player already follows this person.</summary>
    public bool IsFollow => tab == FriendListTabType.Follow || (tab == FriendListTabType.Follower && MutualFollows);
}
