namespace VEM.Events;

/// <summary>The next step of a reward track.</summary>
/// <param name="RemainValue">How many items are still missing.</param>
public sealed record EventNextItemRewardModel(RewardDetail Reward, long RemainValue)
{
    /// <returns>Null for a finished track.</returns>
    public static EventNextItemRewardModel? Of(EventRewardEntity track, NextRewardEntity[] nextRewards)
    {
        NextRewardEntity? next = nextRewards.LastOrDefault(each => each.achieved_reward_type == track.achieved_reward_type);
        if (next is not { remain_value: > 0 })
            return null;
        // Compare the types too, because items and equipment can have the same id.
        EventAchevedEntity? step = Array.Find(track.achieved_list, each =>
            (each.reward_type, each.reward_id) == (next.reward_type, next.reward_id)
        );
        return step is null ? null : new(RewardDetail.Of(step) with { Count = next.reward_count, IsTransformed = true }, next.remain_value);
    }
}
