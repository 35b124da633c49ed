namespace VEM.Events;

public sealed class PopupSoloRaidClearRewardModel(SoloRaidEventClearRewardListEntity rewards) : ReadingPopupModel
{
    public SoloRaidEventClearRewardListEntity Rewards => rewards;
}
