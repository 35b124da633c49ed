namespace VEM.Profile;

/// <summary>The relation between the player and the owner of a profile: who follows whom.</summary>
public sealed class ProfileFriendData(ProfileFriendEntity entity)
{
    public bool IsFollow { get; set; } = entity.is_follow.IsSet();
    public bool IsFollower { get; set; } = entity.is_follower.IsSet();
    public bool OwnFollowLimit { get; set; } = entity.own_follow_limit.IsSet();
}
