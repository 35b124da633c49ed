namespace VEM.Profile;

public sealed class PopupProfileView : PopupViewBase
{
    [FromTemplate]
    ButtonWrapper FollowButton = null!;

    [FromTemplate]
    ButtonWrapper FollowerButton = null!;

    [FromTemplate]
    public ProfileSheetView Sheet { get; private set; } = null!;

    public Observable<Unit> OnClickFollow => FollowButton.OnClick;
    public Observable<Unit> OnClickFollower => FollowerButton.OnClick;

    public void Initialize()
    {
        FollowButton.Initialize();
        FollowerButton.Initialize();
        Sheet.Initialize();
    }

    public void SetMark(ProfileFriendData friend)
    {
        FollowButton.UpdateText(friend.IsFollow ? "フォロー解除" : "フォロー");
        FollowerButton.UpdateInteractable(friend.IsFollower);
    }
}
