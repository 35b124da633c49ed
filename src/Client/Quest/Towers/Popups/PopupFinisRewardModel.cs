namespace VEM.Quest;

/// <summary>The steps of reward tracks: all of them, those still to earn first, or only those that have just been given.</summary>
public sealed class PopupFinisRewardModel : ReadingPopupModel
{
    public PopupFinisRewardModel(FinisQuestStageRewardAchievedEntity[]? tracks, PopupFinisRewardView.eType type, int[]? justGiven)
    {
        FinisQuestStageAchievedListEntity[] steps = [.. (tracks ?? []).SelectMany(track => track.achieved_list)];
        bool isAll = type == PopupFinisRewardView.eType.AllList;
        WindowType = type;
        (Achieved, Goal) = (tracks?.FirstOrDefault()?.achieved_value ?? 0, steps.LastOrDefault()?.need_value ?? 0);
        Steps = ListModel.OfClickable(
            steps
                .Where(step => isAll || justGiven?.Contains(step.achieved_id) == true)
                .OrderBy(step => step.is_get)
                .Select((step, position) => new PopupFinisRewardListItemModel(step, position, isComplete: isAll && step.is_get == 1))
        );
    }

    public PopupFinisRewardView.eType WindowType { get; }
    public ListModel Steps { get; }
    public int Achieved { get; }

    /// <summary>What the last step needs.</summary>
    public int Goal { get; }

    public override void Dispose()
    {
        Steps.Dispose();
        base.Dispose();
    }
}
