namespace VEM.Vote;

public sealed class PopupVoteRewardView : PopupViewBase
{
    [FromTemplate]
    ListView listView = null!;

    [FromTemplate]
    VEMTextLabel totalVoteNumText = null!;

    [FromTemplate]
    VEMTextLabel popupTitle = null!;

    public Observable<CustomEventData> OnClickList => listView.OnClick;

    public override Task UpdateView(IModel model)
    {
        var rewards = (PopupVoteRewardModel)model;
        popupTitle.SetText(rewards.PopupTitle);
        totalVoteNumText.SetText($"{rewards.TotalVoteNum}");
        listView.Initialize(rewards.RewardListModel);
        FitWindow(listView);
        return base.UpdateView(model);
    }
}
