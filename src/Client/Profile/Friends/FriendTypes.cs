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

/// <summary>The parts of a row that can be tapped. They are the types of the row's events.</summary>
public enum FriendListItemViewButtonType
{
    Content = 1,

    /// <summary>The button on the tabs where each row has only one. It follows the player in this row, or stops following.</summary>
    Button = 2,
    Button_follow = 3,
    Button_UnFollower = 4,
}

/// <summary>
/// The parameters that open the trophies of a friend. They also contain the friend list, so that it is the same when the player returns.
/// </summary>
public sealed record FriendTrophyElementsModel(string OpenId, FriendSubListModel SubListModel) : TrophyPresenterElementsModel(OpenId);
