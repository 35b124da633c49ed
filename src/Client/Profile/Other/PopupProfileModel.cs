namespace VEM.Profile;

/// <summary>What closes the popup of a profile.</summary>
public enum PopupProfileModelButtonType
{
    Close = 0,
    CloseBtn = 1,
    Trophy = 2,
    RentalChara = 3,
}

/// <summary>Another player's profile.</summary>
public sealed class PopupProfileModel(ProfileDataModel profile) : ReadingPopupModel
{
    readonly bool wasFollow = profile.Friend.IsFollow;

    public ProfileDataModel ProfileDataModel => profile;
    public bool CanHoldRentalChara { get; init; }

    /// <summary>1 when the player has begun to follow here, -1 when they have stopped.</summary>
    public int FollowChange => profile.Friend.IsFollow.CompareTo(wasFollow);
}
