namespace VEM.Quest;

/// <summary>Prepares a tower's rewards for the total score, to be shown in a <see cref="PopupRewardTrackPresenter"/>.</summary>
static class TowerRewards
{
    static readonly RewardTrackWording wording = new("累計　獲得一覧", "累計スコア", "必要スコア") { IsSlanted = true };

    public static PopupRewardTrackModel All(FinisQuestStageRewardAchievedEntity[]? tracks) =>
        PopupRewardTrackModel.List(wording, Score(tracks), [.. Steps(tracks).Select(RewardStep.Of)]);

    /// <summary>
    /// Returns the new rewards for the total score, and removes them from the server's answer, so that they are shown only once. The server
    /// reports them only to the first screen that asks.
    /// </summary>
    /// <returns>Null if there are none.</returns>
    public static PopupRewardTrackModel? TakeNew(FinisQuestStageListResultEntity floors)
    {
        if (floors.get_reward_achieved_ids is not { Length: > 0 } ids)
            return null;
        floors.get_reward_achieved_ids = [];
        return Given(floors.reward_list, ids);
    }

    static PopupRewardTrackModel Given(FinisQuestStageRewardAchievedEntity[]? tracks, int[] ids) =>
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
