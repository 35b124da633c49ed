namespace VEM.Vote;

/// <summary>Milestones of the vote: all of them, or those that a vote has just reached.</summary>
public sealed class PopupVoteRewardModel(string popupTitle, IEnumerable<PopuplarityRewardEntity> rewards, int totalVoteNum)
    : ReadingPopupModel
{
    public string PopupTitle => popupTitle;
    public int TotalVoteNum => totalVoteNum;
    public ListModel RewardListModel { get; } =
        ListModel.OfClickable(rewards.Select((reward, position) => new PopuplarityRewardItemModel(reward, position)));
}
