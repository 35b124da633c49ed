namespace VEM.Events;

public sealed class PopupSoloRaidRankingView : ScrollingPopupView
{
    [FromTemplate]
    PopupStageListView rankingListView = null!;

    [FromTemplate]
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
