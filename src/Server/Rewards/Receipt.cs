using VEM.Network.Domain;

namespace VEM.Server;

/// <summary>What happened to one reward.</summary>
/// <param name="Received">What the player got.</param>
/// <param name="Boxed">What didn't fit and went to the present box.</param>
/// <param name="IsFirst">Whether the player had none of it before.</param>
/// <param name="Instead">What it became because the player has it already, such as a character's pieces.</param>
public sealed record Granted(Reward Reward, IReadOnlyList<Reward> Received, IReadOnlyList<Reward> Boxed, bool IsFirst, Reward? Instead);

/// <summary>What happened to a list of rewards.</summary>
/// <param name="Rows">One for each reward, in the same order.</param>
public sealed record Receipt(IReadOnlyList<Granted> Rows)
{
    public IEnumerable<Reward> Received => Rows.SelectMany(row => row.Received);
    public bool IsAnyBoxed => Rows.Any(row => row.Boxed.Count > 0);

    /// <summary>Whether a character was converted into pieces. The client's note mentions nothing else.</summary>
    public bool IsAnyConverted => Rows.Any(row => row is { Reward.Kind: RewardKind.Character, Instead: not null });

    /// <summary>What the player got, with equal rewards added up. What went to the present box is left out.</summary>
    public RewardItemEntity[] AsRewardList(Call call) => [.. Reward.Sum(Received).Select(reward => call.Describe(reward).AsRewardItem())];
}
