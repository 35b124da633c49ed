namespace VEM.Server;

/// <summary>Rewards for what an event counts, each given once in a run.</summary>
/// <param name="Type">The wire's <c>achieved_reward_type</c>; unique in its event.</param>
/// <param name="Steps">Rising.</param>
/// <param name="Residents">Where all players count together: what the residents have added by the end of a run.</param>
public sealed record RewardTrack(int Type, RewardTrack.Step[] Steps, long Residents = 0)
{
    public sealed record Step(long Need, Reward Reward);

    /// <summary>The wire's <c>achieved_id</c> of a step.</summary>
    public int IdAt(int index) => Type * 100 + index + 1;
}
