namespace VEM.Profile;

public enum FriendSubPresenterType
{
    Top = 0,
    UnitDetail = 1,
}

public enum FriendListTabType
{
    Follow = 0,
    Follower = 1,
    Recomend = 2,
}

/// <summary>What has been touched of a row: the type of the event.</summary>
public enum FriendListItemViewButtonType
{
    Content = 1,

    /// <summary>The row's only button: it follows, or stops following.</summary>
    Button = 2,
    Button_follow = 3,
    Button_UnFollower = 4,
}

/// <summary>Goes with the player to somebody's trophies, and comes back: the list then stands as it stood.</summary>
public sealed record FriendTrophyElementsModel(string OpenId, FriendSubListModel SubListModel) : TrophyPresenterElementsModel(OpenId);
