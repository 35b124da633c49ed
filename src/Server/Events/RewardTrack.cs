namespace VEM.Server;

/// <summary>Rewards for the event's count, each given once in a run.</summary>
/// <param name="Type">The protocol's <c>achieved_reward_type</c>; unique in its event.</param>
/// <param name="Steps">In ascending order.</param>
/// <param name="Residents">For a shared count: how much the residents have added by the end of a run.</param>
public sealed record RewardTrack(int Type, RewardTrack.Step[] Steps, long Residents = 0)
{
    public sealed record Step(long Need, Reward Reward);

    /// <summary>The protocol's <c>achieved_id</c> of a step.</summary>
    public int IdAt(int index) => Type * 100 + index + 1;
}
