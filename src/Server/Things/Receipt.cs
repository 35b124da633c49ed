using VEM.Network.Domain;

namespace VEM.Server;

/// <summary>What became of one reward.</summary>
/// <param name="Received">What the player has now.</param>
/// <param name="Boxed">What did not fit, and waits in the present box.</param>
/// <param name="IsFirst">The player had none of it before.</param>
/// <param name="Instead">What it became because the player has it already, such as a character's pieces.</param>
public sealed record Granted(Reward Reward, IReadOnlyList<Reward> Received, IReadOnlyList<Reward> Boxed, bool IsFirst, Reward? Instead);

/// <summary>What became of a grant.</summary>
/// <param name="Rows">One for each reward, in their order.</param>
public sealed record Receipt(IReadOnlyList<Granted> Rows)
{
    public IEnumerable<Reward> Received => Rows.SelectMany(row => row.Received);
    public bool IsAnyBoxed => Rows.Any(row => row.Boxed.Count > 0);
    public bool IsAnyConverted => Rows.Any(row => row.Instead is not null);

    /// <summary>What the player has now, each thing once; what went to the present box is left out.</summary>
    public RewardItemEntity[] AsRewardList(Call call) => [.. Reward.Sum(Received).Select(reward => call.Describe(reward).AsRewardItem())];
}
