namespace VEM.Quest;

/// <summary>The score that a rank requires, and its reward.</summary>
[FromTemplate]
public sealed class FinisQuestScoreTargetView : Component
{
    FinisQuestStageRewardListEntity? prize;

    VEMTextLabel scoreText = null!;
    CommonIconView prizeIcon = null!;
    SceneObject clearRoot = null!;

    public Observable<RewardDetailEntity> OnClick => prizeIcon.OnClick.Select(RewardDetailEntity (_) => prize!);

    protected override void Start() => prizeIcon.Initialize(CustomeEventType.Click);

    public void UpdateTarget(FinisQuestStageRewardListEntity? reward)
    {
        prize = reward;
        Object.SetActive(reward is not null);
        if (reward is null)
            return;
        scoreText.SetText($"{reward.condition_score}<size=16>PT</size>");
        clearRoot.SetActive(reward.is_receive.IsSet());
        prizeIcon.ShowPrize(reward);
    }
}
