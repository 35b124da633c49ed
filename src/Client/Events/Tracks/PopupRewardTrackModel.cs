namespace VEM.Events;

/// <summary>The steps of a reward track: all of them, those still to earn first, or only those that have just been given.</summary>
public sealed class PopupRewardTrackModel : ReadingPopupModel, IReceipt
{
    PopupRewardTrackModel(RewardTrackWording wording, long count, IEnumerable<RewardStep> steps, Func<RewardStep, float?> progress)
    {
        (Wording, Count) = (wording, count);
        Steps = ListModel.OfClickable(steps.Select((step, position) => new RewardStepRowModel(step, position, wording, progress(step))));
    }

    public RewardTrackWording Wording { get; }
    public ListModel Steps { get; }

    /// <summary>What the track has counted so far.</summary>
    public long Count { get; }

    /// <summary>What the last step needs, where that is shown beside the count.</summary>
    public long? Goal { get; private init; }
    public bool IsJustGiven { get; private init; }

    /// <summary>The player has left it for one of its rewards and comes back: nobody makes an entrance twice.</summary>
    public bool IsReopened { get; set; }
    public IEnumerable<RewardDetail> Received =>
        IsJustGiven && !IsReopened ? Steps.ListItems.Cast<RewardStepRowModel>().Select(step => step.Reward) : [];

    /// <summary>Called before a reward leads to a screen of its own, for an opener that shows the popup again afterwards.</summary>
    public Action? Leaving { get; set; }
    public RewardTrackChallenge? Challenge { get; set; }

    public static PopupRewardTrackModel List(RewardTrackWording wording, EventRewardEntity track) =>
        List(wording, track.achieved_value, [.. track.achieved_list.Select(RewardStep.Of)]);

    public static PopupRewardTrackModel List(RewardTrackWording wording, long count, RewardStep[] steps)
    {
        RewardStep? next = steps.Where(step => !step.IsGet && step.NeedValue > count).MinBy(step => step.NeedValue);
        long passed = steps.Select(step => step.NeedValue).Where(need => need <= count).DefaultIfEmpty().Max();
        return new(wording, count, steps.OrderBy(step => step.IsGet), step =>
            ReferenceEquals(step, next) ? (float)(count - passed) / (step.NeedValue - passed) : null
        );
    }

    /// <summary>The steps that an event's top names as new, from any of its tracks.</summary>
    public static PopupRewardTrackModel Given(RewardTrackWording wording, long count, IEnumerable<EventRewardEntity> tracks, int[] ids) =>
        Given(
            wording,
            count,
            tracks.SelectMany(track => track.achieved_list).Where(step => ids.Contains(step.achieved_id)).Select(RewardStep.Of)
        );

    public static PopupRewardTrackModel Given(RewardTrackWording wording, long count, IEnumerable<RewardStep> steps, long? goal = null) =>
        new(wording, count, steps.Select(step => step with { IsGet = false }), _ => null) { IsJustGiven = true, Goal = goal };
}
