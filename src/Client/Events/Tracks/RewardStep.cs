namespace VEM.Events;

/// <summary>One step of a reward track, for towers and events.</summary>
/// <param name="NeedValue">The count that the step requires.</param>
public sealed record RewardStep(RewardDetail Reward, long NeedValue, bool IsGet)
{
    public static RewardStep Of(EventAchevedEntity step) => new(RewardDetail.Of(step), step.need_value, step.is_get.IsSet());

    public static RewardStep Of(FinisQuestStageAchievedListEntity step) =>
        new(RewardDetail.Of(step) with { IsTransformed = true }, step.need_value, step.is_get.IsSet());
}
