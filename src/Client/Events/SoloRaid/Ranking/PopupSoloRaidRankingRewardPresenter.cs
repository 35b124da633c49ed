namespace VEM.Events;

/// <summary>What each band of the ranking earns. A battle's result opens it too, so no reward here leads to another screen.</summary>
public sealed class PopupSoloRaidRankingRewardPresenter()
    : PopupPresenterBase<PopupSoloRaidRankingRewardModel, PopupSoloRaidRankingRewardView>(
        "Assets/Prefabs/Popup/Quest/Event/SoloRaid/PopupSoloRaidRankingRewardView.prefab"
    )
{
    protected override Task Setup(PopupSoloRaidRankingRewardModel model, PopupSoloRaidRankingRewardView view)
    {
        On(
            model.OnTapReward,
            reward => reward.Type is RewardType.Chara or RewardType.Sister ? Task.CompletedTask : OpenRewardDetail(reward),
            Se.Select
        );
        return view.UpdateView(model);
    }
}
