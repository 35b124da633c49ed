namespace VEM.Profile;

[FromTemplate]
public sealed class FriendListItemView : ListItemViewBase<FriendSubListItemModel>
{
    CommonIconView icon = null!;
    VEMTextLabel userName = null!;
    VEMTextLabel level = null!;
    VEMTextLabel power = null!;
    VEMTextLabel comment = null!;
    VEMTextLabel LastLoginText = null!;
    SceneObject mutualFollow = null!;
    ButtonWrapper followBtn = null!;
    ButtonWrapper followBtn_s = null!;
    ButtonWrapper UnFollowBtn_s = null!;

    public override Observable<CustomEventData> OnClick =>
        Observable.Merge(
            Touches(base.OnClick.Merge(icon.OnClick), FriendListItemViewButtonType.Content),
            Touches(followBtn.OnClick, FriendListItemViewButtonType.Button),
            Touches(followBtn_s.OnClick, FriendListItemViewButtonType.Button_follow),
            Touches(UnFollowBtn_s.OnClick, FriendListItemViewButtonType.Button_UnFollower)
        );

    Observable<CustomEventData> Touches<T>(Observable<T> clicks, FriendListItemViewButtonType part) =>
        clicks.Select(_ => new CustomEventData(Model!.GetIdValue(), (int)part, Vector2.Zero, null));

    public override void Initialize(CustomeEventType[] events)
    {
        base.Initialize(events);
        icon.Initialize(CustomeEventType.Click);
    }

    protected override void Draw(FriendSubListItemModel row)
    {
        FriendDataModel player = row.FriendData;
        icon.UpdatePlayer(player.Favorite).Forget();
        userName.SetText(player.UserName);
        level.SetText($"{player.Rank}");
        power.SetText($"{player.TotalPower}");
        comment.SetText(ProfileUtility.CommentMolding(player.Comment));
        LastLoginText.SetText($"最終ログイン　　{player.LastLoginText}");
        mutualFollow.SetActive(player.MutualFollows);
        bool isFollowerTab = player.TabType == FriendListTabType.Follower;
        followBtn.UpdateText(player.IsFollow ? "フォロー解除" : "フォロー");
        followBtn.Object.SetActive(!isFollowerTab);
        followBtn_s.UpdateText(player.IsFollow ? "フォロー中" : "フォロー");
        followBtn_s.SetGrayOut(player.IsFollow);
        followBtn_s.Object.SetActive(isFollowerTab);
        UnFollowBtn_s.Object.SetActive(isFollowerTab);
    }
}
