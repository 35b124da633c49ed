namespace VEM.Events;

public sealed class PopupSoloRaidClearRewardView : ScrollingPopupView
{
    [FromTemplate]
    public SoloRaidStageRewardView Rewards { get; private set; } = null!;
}
