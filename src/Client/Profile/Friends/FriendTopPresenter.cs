namespace VEM.Profile;

/// <summary>The lists of friends: whom the player follows, who follows the player, and recommendations.</summary>
[SubScreen(FriendSubPresenterType.Top, "Assets/Prefabs/View/Friend/FriendTopView.prefab")]
public sealed class FriendTopPresenter(FriendTopModel model, FriendTopView view, FriendRootModel root)
    : PresenterBase<FriendTopModel, FriendTopView>(model, view)
{
    /// <summary>
    /// The id of the player whose profile opens again, because the player returns from that player's trophies; null for none.
    /// </summary>
    string? reopened;

    FriendSubListModel List => model.SubListModel!;

    protected override async Task Setup()
    {
        subTutorialType = SubTutorialSceneType.Friend;
        reopened = null;
        if (model.SubListModel is null && SceneController.CurrentPresenter?.PresenterElementsModel is FriendTrophyElementsModel back)
        {
            (model.SubListModel, reopened) = (back.SubListModel, back.OpenId.Length > 0 ? back.OpenId : null);
            // Call the server although the recommendations are kept: the header needs the player's current data, which every answer
            // contains.
            if (List.TabType == FriendListTabType.Recomend)
                await Fetch<FriendListRepository>(ApiName.FriendFollowList);
            await Refresh();
        }
        else
            await UpdateList(model.SubListModel?.TabType ?? FriendListTabType.Follow, fromTop: true);
        ShowBars(TextType.FRIEND, FooterBtnType.Home);
    }

    protected override void SubscribeTriggers()
    {
        On(view.OnClickTab, tab => UpdateList(tab, fromTop: true), Se.Select);
        On(view.OnClickUpdate, () => UpdateList(List.TabType, fromTop: true), Se.Decide);
        On(view.OnClickSeach, FriendSeach, Se.Decide);
        On(view.OnClickList, touch => OnRow(List.Players[touch.Id], (FriendListItemViewButtonType)touch.Type));
    }

    /// <summary>Returns a history entry that leads back to the same tab.</summary>
    protected internal override HistoryModel CreateHeaderHistoryModel() =>
        model.SubListModel is null ? base.CreateHeaderHistoryModel() : new(Presenter.Friend, new FriendTrophyElementsModel("", List));

    protected override Task AfterOpen() => reopened is null ? ShowSubTutorial() : OpenFriendProfile(reopened);

    async Task UpdateList(FriendListTabType tab, bool fromTop)
    {
        ApiName name = tab switch
        {
            FriendListTabType.Follow => ApiName.FriendFollowList,
            FriendListTabType.Follower => ApiName.FriendFollowerList,
            _ => ApiName.FriendRecommend,
        };
        model.SubListModel = new FriendSubListModel(tab, (await Fetch<FriendListRepository>(name)).result);
        view.UpdateList(List, fromTop);
    }

    /// <summary>Updates the list. Recommendations aren't fetched again, because the server would send others.</summary>
    async Task Refresh()
    {
        if (List.TabType == FriendListTabType.Recomend)
            view.UpdateList(List, fromTop: false);
        else
            await UpdateList(List.TabType, fromTop: false);
    }

    Task OnRow(FriendDataModel player, FriendListItemViewButtonType part)
    {
        bool isContent = part == FriendListItemViewButtonType.Content;
        PlaySe(isContent ? Se.Select : Se.Decide);
        return isContent ? OpenFriendProfile(player.OpenId) : PressButton(player, part);
    }

    async Task PressButton(FriendDataModel player, FriendListItemViewButtonType button)
    {
        var following = new Following(this);
        bool isFollowing = List.TabType == FriendListTabType.Follow;
        if (isFollowing || button == FriendListItemViewButtonType.Button_UnFollower)
        {
            if (await (isFollowing ? following.Unfollow(player.OpenId) : following.RemoveFollower(player.OpenId)))
                await Refresh();
            return;
        }
        // Block the screen during the request: the next player moves up into this row, and the second tap of a double tap would follow that
        // player too.
        await ShowLoading(isSimple: true);
        if (await following.Follow(player.OpenId, player.IsFollow, isOwnListFull: List.FollowCount >= List.MaxFollowCount))
            NoteFollow(player.OpenId, change: 1);
        await Refresh();
    }

    void NoteFollow(string openId, int change)
    {
        if (List.TabType == FriendListTabType.Recomend)
            List.NoteFollow(openId, change);
    }

    async Task FriendSeach()
    {
        var entry = new PopupFriendSeachModel();
        if ((await Ask<PopupFriendSeachPresenter>(entry)).BtnId != DialogButton.Yes)
            return;
        var found = await Fetch(ApiName.FriendSearch, new FriendSettingRequest { open_id = entry.Text });
        if (found.result.is_success)
            await OpenFriendProfile(entry.Text);
        else
            OpenSimplePopup("プレイヤーは見つかりませんでした");
    }

    async Task OpenFriendProfile(string openId)
    {
        await new PlayerProfile(this, openId).Open(root, new FriendTrophyElementsModel(openId, List), change => NoteFollow(openId, change));
        await Refresh();
    }
}
