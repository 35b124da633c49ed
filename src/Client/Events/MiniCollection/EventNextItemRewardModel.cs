namespace VEM.Events;

/// <summary>The step of a track that is reached next.</summary>
/// <param name="RemainValue">How many items are still missing.</param>
public sealed record EventNextItemRewardModel(RewardDetail Reward, long RemainValue)
{
    /// <returns>Null for a finished track.</returns>
    public static EventNextItemRewardModel? Of(EventRewardEntity track, NextRewardEntity[] nextRewards)
    {
        NextRewardEntity? next = nextRewards.LastOrDefault(each => each.achieved_reward_type == track.achieved_reward_type);
        if (next is not { remain_value: > 0 })
            return null;
        // Items and equipment share ids.
        EventAchevedEntity? step = Array.Find(track.achieved_list, each =>
            (each.reward_type, each.reward_id) == (next.reward_type, next.reward_id)
        );
        return step is null ? null : new(RewardDetail.Of(step) with { Count = next.reward_count, IsTransformed = true }, next.remain_value);
    }
}
