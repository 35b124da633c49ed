namespace VEM.Quest;

/// <summary>A floor's best score and its three target scores, shown beside the tower and on the sortie screen.</summary>
[FromTemplate]
public sealed class TeamTopNormalFinisScoreView : Component
{
    const int FirstRank = 101;

    QuestSpriteScore heighestScore = null!;
    FinisQuestScoreTargetView[] targetScores = [];

    public Observable<RewardDetailEntity> OnClickReward => targetScores.Select(target => target.OnClick).Merge();

    public void UpdateScore(FinisQuestStageListEntity floor)
    {
        heighestScore.UpdateScore(floor.highest_score);
        foreach (var (place, target) in targetScores.Index())
            target.UpdateTarget(floor.stage_reward_list?.FirstOrDefault(reward => reward.condition_rank == FirstRank + place));
    }
}
