namespace VEM.Events;

/// <summary>One step of a stage's rewards.</summary>
/// <param name="Damage">The total damage that it needs.</param>
/// <param name="IsReach">Whether it has been paid.</param>
public sealed record EnchantDropDataModel(int Step, long Damage, bool IsMyStep, bool IsReach, IReadOnlyList<RewardDetail> RewardItem)
{
    public static EnchantDropDataModel Of(EnchantQuestDamageRewardList step, int myStep) =>
        new(step.step, step.need_total_damage, step.step == myStep, step.is_reach > 0, [.. step.reward_data.Select(RewardDetail.Of)]);
}
