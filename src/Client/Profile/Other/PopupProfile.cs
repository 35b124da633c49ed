namespace VEM.Profile;

/// <summary>The results of the profile popup.</summary>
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

    /// <summary>
    /// 1 if the player has started to follow this person in the popup, -1 if the player has stopped, 0 if nothing has changed.
    /// </summary>
    public int FollowChange => profile.Friend.IsFollow.CompareTo(wasFollow);
}

[FromTemplate]
public sealed class PopupProfileView : PopupViewBase
{
    ButtonWrapper FollowButton = null!;
    ButtonWrapper FollowerButton = null!;

    [FromTemplate]
    public ProfileSheetView Sheet { get; private set; } = null!;

    public Observable<Unit> OnClickFollow => FollowButton.OnClick;
    public Observable<Unit> OnClickFollower => FollowerButton.OnClick;

    public void Initialize()
    {
        Sheet.Initialize();
    }

    public void SetMark(ProfileFriendData friend)
    {
        FollowButton.UpdateText(friend.IsFollow ? "フォロー解除" : "フォロー");
        FollowerButton.UpdateInteractable(friend.IsFollower);
    }
}

/// <summary>
/// Shows the profile of another player, with buttons to follow them and to remove them as a follower. Open it with
/// <see cref="PlayerProfile"/>.
/// </summary>
public sealed class PopupProfilePresenter()
    : PopupPresenterBase<PopupProfileModel, PopupProfileView>("Assets/Prefabs/Popup/Profile/PopupProfile.prefab")
{
    protected override Task Setup(PopupProfileModel model, PopupProfileView view)
    {
        ProfileDataModel profile = model.ProfileDataModel;
        ProfileSheetView sheet = view.Sheet;
        view.Initialize();
        view.SetMark(profile.Friend);
        On(sheet.OnClickTab, sheet.ChangeProfile, Se.Select);
        On(sheet.OnClickTrophyButton, () => Answer((int)PopupProfileModelButtonType.Trophy), Se.Select);
        On(sheet.profileContent.OnClickStatusButtons, row => new PlayerProfile(this, profile.OpenId).PressStatus(row), Se.Select);
        sheet.profileContent.CanHoldRentalChara = model.CanHoldRentalChara;
        if (model.CanHoldRentalChara)
            On(sheet.profileContent.OnHoldRentalChara, () => Answer((int)PopupProfileModelButtonType.RentalChara), Se.Select);
        On(view.OnClickFollow, () => Change(FollowOrUnfollow), Se.Decide);
        On(view.OnClickFollower, () => Change(RemoveFollower), Se.Decide);
        return sheet.UpdateView(profile);

        async Task Change(Func<string, ProfileFriendData, Task> change)
        {
            await change(profile.OpenId, profile.Friend);
            view.SetMark(profile.Friend);
        }
    }

    async Task FollowOrUnfollow(string openId, ProfileFriendData friend)
    {
        var following = new Following(this);
        if (!friend.IsFollow)
            friend.IsFollow = await following.Follow(openId, isFollow: false, friend.OwnFollowLimit);
        else if (await following.Unfollow(openId))
            (friend.IsFollow, friend.OwnFollowLimit) = (false, false);
    }

    async Task RemoveFollower(string openId, ProfileFriendData friend)
    {
        if (await new Following(this).RemoveFollower(openId))
            friend.IsFollower = false;
    }
}
