namespace VEM.Events;

/// <summary>A step of a damage challenge, with its rewards.</summary>
/// <param name="Damage">The total damage that the step requires.</param>
/// <param name="IsReach">Whether the player has received the rewards.</param>
public sealed record EnchantDropDataModel(int Step, long Damage, bool IsMyStep, bool IsReach, IReadOnlyList<RewardDetail> RewardItem)
{
    public static EnchantDropDataModel Of(EnchantQuestDamageRewardList step, int myStep) =>
        new(step.step, step.need_total_damage, step.step == myStep, step.is_reach.IsSet(), [.. step.reward_data.Select(RewardDetail.Of)]);
}
