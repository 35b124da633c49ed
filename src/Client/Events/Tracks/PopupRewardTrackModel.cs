namespace VEM.Events;

/// <summary>
/// The steps of a reward track: either all of them, or only those whose rewards were just given. Rewards that the player hasn't received
/// yet come first.
/// </summary>
public sealed class PopupRewardTrackModel : ReadingPopupModel, IReceipt
{
    PopupRewardTrackModel(RewardTrackWording wording, long count, IEnumerable<RewardStep> steps, Func<RewardStep, float?> progress)
    {
        (Wording, Count) = (wording, count);
        Steps = ListModel.OfClickable(steps.Select((step, position) => new RewardStepRowModel(step, position, wording, progress(step))));
    }

    public RewardTrackWording Wording { get; }
    public ListModel Steps { get; }

    /// <summary>The current count, such as the number of victories. Each step requires a certain count.</summary>
    public long Count { get; }

    /// <summary>The value of <see cref="Count"/> that the last step requires; null if it isn't shown.</summary>
    public long? Goal { get; private init; }
    public bool IsJustGiven { get; private init; }
    public override bool IsShownOnce => Received.Any();

    /// <summary>
    /// Whether the popup opens again, because the player has returned from the details of a reward. New characters then don't make their
    /// entrance a second time.
    /// </summary>
    public bool IsReopened { get; set; }
    public IEnumerable<RewardDetail> Received =>
        IsJustGiven && !IsReopened ? Steps.ListItems.Cast<RewardStepRowModel>().Select(step => step.Reward) : [];

    /// <summary>
    /// Called before the details of a reward open as a separate screen, so that the caller can open this popup again afterwards.
    /// </summary>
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

    /// <summary>
    /// Returns the popup for the steps that an event reports as newly reached. They can belong to any of the event's tracks.
    /// </summary>
    public static PopupRewardTrackModel Given(RewardTrackWording wording, long count, IEnumerable<EventRewardEntity> tracks, int[] ids) =>
        Given(
            wording,
            count,
            tracks.SelectMany(track => track.achieved_list).Where(step => ids.Contains(step.achieved_id)).Select(RewardStep.Of)
        );

    public static PopupRewardTrackModel Given(RewardTrackWording wording, long count, IEnumerable<RewardStep> steps, long? goal = null) =>
        new(wording, count, steps.Select(step => step with { IsGet = false }), _ => null) { IsJustGiven = true, Goal = goal };
}
