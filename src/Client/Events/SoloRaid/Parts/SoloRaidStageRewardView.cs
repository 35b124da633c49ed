namespace VEM.Events;

/// <summary>The rewards of a phase: those for the first clear, and those for every clear.</summary>
[FromTemplate]
public sealed class SoloRaidStageRewardView : Component
{
    (RewardDetail Thing, bool IsReceived)[] first = [];
    RewardDetail[] every = [];

    StageIconRow firstClearIcons = null!;
    StageIconRow clearIcons = null!;

    public Observable<RewardDetail> OnClickRewardIcon =>
        firstClearIcons.OnClick.Select(place => first[place].Thing).Merge(clearIcons.OnClick.Select(place => every[place]));

    public void UpdateView(SoloRaidEventClearRewardListEntity rewards)
    {
        first = [.. rewards.first_only.Select(reward => (RewardDetail.Of(reward), reward.is_receive.IsSet()))];
        every = [.. rewards.drop.Select(RewardDetail.Of)];
        clearIcons.Show(every, (icon, reward, place) => icon.UpdateReward(reward, place));
        firstClearIcons.Show(first, (icon, reward, place) =>
        {
            icon.UpdateHasReceived(reward.IsReceived);
            return icon.UpdateReward(reward.Thing, place);
        });
    }
}
