namespace VEM.Quest;

public sealed class PopupFinisRewardListItemModel(FinisQuestStageAchievedListEntity step, int position, bool isComplete)
    : RewardListItemModel(RewardDetail.Of(step), position)
{
    public FinisQuestStageAchievedListEntity Step => step;
    public bool IsComplete => isComplete;
}
