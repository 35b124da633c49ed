namespace VEM.Events;

public sealed class PopupSoloRaidRankingRewardView : ScrollingPopupView
{
    [FromTemplate]
    PopupStageListView rewardListView = null!;

    [FromTemplate]
    VEMTextLabel attentionText = null!;

    [FromTemplate]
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
