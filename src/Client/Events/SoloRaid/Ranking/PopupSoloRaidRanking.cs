namespace VEM.Events;

/// <param name="raid">Remembers whose profile was open, if the player goes on from there to the trophies.</param>
public sealed class PopupSoloRaidRankingModel(SoloRaidEventRankingResultEntity ranking, SoloRaidEventDataModel raid) : ReadingPopupModel
{
    const string NoProfile = "-1";

    public SoloRaidEventDataModel Raid => raid;

    public ListModel RankingListModel { get; } = RowsOf(ranking.ranking_list);
    public SoloRaidRankingListItemModel MyRankingListItemModel { get; } = new(ranking.my_ranking);

    /// <returns>Null for the player's own row, and for a player without a profile.</returns>
    public string? ProfileAt(int position) =>
        ranking.ranking_list[position].open_id is var id && id != NoProfile && id != ranking.my_ranking.open_id ? id : null;

    static ListModel RowsOf(SoloRaidRankingEntity[] players)
    {
        var rows = new ListModel(CustomeEventType.Click, CustomeEventType.Hold_S);
        rows.SetListItems([.. players.Select((player, position) => new SoloRaidRankingListItemModel(player, position))]);
        return rows;
    }
}

[FromTemplate]
public sealed class PopupSoloRaidRankingView : ScrollingPopupView
{
    PopupStageListView rankingListView = null!;
    SoloRaidRankingListItemView currentRankingView = null!;

    public Observable<CustomEventData> OnClickRankingList => rankingListView.OnClickList;
    public Observable<CustomEventData> OnHoldSRankingList => rankingListView.List.OnHold_S;

    public override Task UpdateView(IModel model)
    {
        var ranking = (PopupSoloRaidRankingModel)model;
        rankingListView.UpdateList(ranking.RankingListModel);
        currentRankingView.UpdateView(ranking.MyRankingListItemModel);
        return base.UpdateView(model);
    }
}

/// <summary>Shows the ranking of a stage. Tapping a player's icon opens their profile.</summary>
public sealed class PopupSoloRaidRankingPresenter()
    : PopupPresenterBase<PopupSoloRaidRankingModel, PopupSoloRaidRankingView>(
        "Assets/Prefabs/Popup/Quest/Event/SoloRaid/PopupSoloRaidRankingView.prefab"
    )
{
    protected override Task Setup(PopupSoloRaidRankingModel model, PopupSoloRaidRankingView view)
    {
        On(view.OnClickRankingList, touch => OpenFriendProfile(model.Raid, model.ProfileAt(touch.Id)), Se.Select);
        On(view.OnHoldSRankingList, touch => OpenFriendProfile(model.Raid, model.ProfileAt(touch.Id)));
        if (model.Raid.SelectOpenId is { Length: > 0 } left)
        {
            model.Raid.SelectOpenId = "";
            Run(() => OpenFriendProfile(model.Raid, left));
        }
        return view.UpdateView(model);
    }

    async Task OpenFriendProfile(SoloRaidEventDataModel raid, string? openId)
    {
        if (openId is null)
            return;
        // If the player goes on to the trophies, this action ends here, and `SelectOpenId` stays set.
        await new PlayerProfile(this, openId).Open(onClosed: _ => raid.SelectOpenId = openId);
        raid.SelectOpenId = "";
    }
}
