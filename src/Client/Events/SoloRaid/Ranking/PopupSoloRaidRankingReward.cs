namespace VEM.Events;

public sealed class PopupSoloRaidRankingRewardModel : ReadingPopupModel
{
    readonly Subject<RewardDetail> onTapReward = new();

    public PopupSoloRaidRankingRewardModel(SoloRaidEventRankingData ranking)
    {
        MyRankingListItemModel = new(ranking.MyRanking);
        AttentionText = ranking.AttentionText;
        RewardSubListModel = ListModel.OfClickable(
            ranking.RankingRewards.Select(
                (band, position) => new PopupSoloRaidEventRewardSubListItemModel(band, position, onTapReward.OnNext)
            )
        );
    }

    public SoloRaidRankingListItemModel MyRankingListItemModel { get; }
    public ListModel RewardSubListModel { get; }
    public string AttentionText { get; }
    public Observable<RewardDetail> OnTapReward => onTapReward;
}
