namespace VEM.Events;

/// <param name="progress">How far the count has come from the step before, from 0 to 1; only the step that comes next has any.</param>
public sealed class RewardStepRowModel(RewardStep step, int position, RewardTrackWording wording, float? progress)
    : RewardListItemModel(step.Reward, position)
{
    public RewardStep Step => step;
    public RewardTrackWording Wording => wording;
    public float? Progress => progress;
}
