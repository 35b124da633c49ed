namespace VEM.Events;

/// <summary>A range of ranks, with its rewards.</summary>
public sealed class PopupSoloRaidEventRewardSubListItemModel(
    SoloRaidEventRankingRewardEntity band,
    int position,
    Action<RewardDetail> iconTabAction
) : PlainListItemModel(position)
{
    public SoloRaidEventRankingRewardEntity Band => band;

    public void Tap(int place) => iconTabAction(RewardDetail.Of(band.reward_list[place]));
}
