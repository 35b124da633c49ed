namespace VEM.Events;

public sealed class PopupSoloRaidClearRewardModel(SoloRaidEventClearRewardListEntity rewards) : ReadingPopupModel
{
    public SoloRaidEventClearRewardListEntity Rewards => rewards;
}

public sealed class PopupSoloRaidClearRewardView : ScrollingPopupView
{
    [FromTemplate]
    public SoloRaidStageRewardView Rewards { get; private set; } = null!;
}

/// <summary>Shows the rewards of a phase. Tapping one opens its details.</summary>
public sealed class PopupSoloRaidClearRewardPresenter()
    : PopupPresenterBase<PopupSoloRaidClearRewardModel, PopupSoloRaidClearRewardView>(
        "Assets/Prefabs/Popup/Quest/Event/SoloRaid/PopupSoloRaidClearRewardView.prefab"
    )
{
    protected override Task Setup(PopupSoloRaidClearRewardModel model, PopupSoloRaidClearRewardView view)
    {
        On(view.Rewards.OnClickRewardIcon, reward => OpenRewardDetail(reward), Se.Select);
        view.Rewards.UpdateView(model.Rewards);
        return view.UpdateView(model);
    }
}
