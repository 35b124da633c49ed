namespace VEM.Quest;

/// <summary>A tower's tracks, as the popup of reward tracks shows them.</summary>
static class TowerRewards
{
    static readonly RewardTrackWording wording = new("累計　獲得一覧", "累計スコア", "必要個数") { IsSlanted = true };

    public static PopupRewardTrackModel All(FinisQuestStageRewardAchievedEntity[]? tracks) =>
        PopupRewardTrackModel.List(wording, Score(tracks), [.. Steps(tracks).Select(RewardStep.Of)]);

    public static PopupRewardTrackModel Given(FinisQuestStageRewardAchievedEntity[]? tracks, int[] ids) =>
        PopupRewardTrackModel.Given(
            wording with
            {
                Title = "累計　獲得報酬",
            },
            Score(tracks),
            Steps(tracks).Where(step => ids.Contains(step.achieved_id)).Select(RewardStep.Of),
            goal: Steps(tracks).LastOrDefault()?.need_value ?? 0
        );

    static int Score(FinisQuestStageRewardAchievedEntity[]? tracks) => tracks?.FirstOrDefault()?.achieved_value ?? 0;

    static IEnumerable<FinisQuestStageAchievedListEntity> Steps(FinisQuestStageRewardAchievedEntity[]? tracks) =>
        (tracks ?? []).SelectMany(track => track.achieved_list);
}
