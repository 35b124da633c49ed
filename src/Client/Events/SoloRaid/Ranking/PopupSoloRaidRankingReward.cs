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

[FromTemplate]
public sealed class PopupSoloRaidRankingRewardView : ScrollingPopupView
{
    PopupStageListView rewardListView = null!;
    VEMTextLabel attentionText = null!;
    SoloRaidRankingListItemView currentRankingView = null!;

    public override Task UpdateView(IModel model)
    {
        var bands = (PopupSoloRaidRankingRewardModel)model;
        rewardListView.UpdateList(bands.RewardSubListModel);
        attentionText.SetText($"{bands.AttentionText}以降にログインすると、報酬が配布されます");
        currentRankingView.UpdateView(bands.MyRankingListItemModel);
        return base.UpdateView(model);
    }
}

/// <summary>
/// Shows the rewards for each range of ranks. The details of characters and sisters can't be opened here: they are separate screens, and
/// the popup can also be open over a battle's result, which must not be left.
/// </summary>
public sealed class PopupSoloRaidRankingRewardPresenter()
    : PopupPresenterBase<PopupSoloRaidRankingRewardModel, PopupSoloRaidRankingRewardView>(
        "Assets/Prefabs/Popup/Quest/Event/SoloRaid/PopupSoloRaidRankingRewardView.prefab"
    )
{
    protected override Task Setup(PopupSoloRaidRankingRewardModel model, PopupSoloRaidRankingRewardView view)
    {
        On(
            model.OnTapReward,
            reward => reward.Type is RewardType.Chara or RewardType.Sister ? Task.CompletedTask : OpenRewardDetail(reward),
            Se.Select
        );
        return view.UpdateView(model);
    }
}
