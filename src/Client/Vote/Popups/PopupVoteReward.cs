namespace VEM.Vote;

/// <summary>The rewards for certain numbers of votes: all of them, or those that the player has just reached.</summary>
public sealed class PopupVoteRewardModel(string popupTitle, IEnumerable<PopuplarityRewardEntity> rewards, int totalVoteNum)
    : ReadingPopupModel
{
    public string PopupTitle => popupTitle;
    public int TotalVoteNum => totalVoteNum;
    public ListModel RewardListModel { get; } =
        ListModel.OfClickable(rewards.Select((reward, position) => new PopuplarityRewardItemModel(reward, position)));

    /// <summary>Whether the rewards are being given now, and not only shown.</summary>
    public bool IsGiven { get; init; }
    public override bool IsShownOnce => IsGiven;
}

[FromTemplate]
public sealed class PopupVoteRewardView : PopupViewBase
{
    ListView listView = null!;
    VEMTextLabel totalVoteNumText = null!;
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

public sealed class PopupVoteRewardPresenter()
    : PopupPresenterBase<PopupVoteRewardModel, PopupVoteRewardView>("Assets/Prefabs/Popup/Popuplarity/PopupVoteRewardView.prefab")
{
    protected override Task Setup(PopupVoteRewardModel model, PopupVoteRewardView view)
    {
        On(view.OnClickList, touch => OpenRewardDetail(RewardListItemModel.Touched(model.RewardListModel, touch)), Se.Select);
        return view.UpdateView(model);
    }
}
