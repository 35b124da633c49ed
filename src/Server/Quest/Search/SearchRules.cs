namespace VEM.Server;

/// <summary>The rules for all patrols and practices: <c>content/World/Quest/Search.json</c>.</summary>
/// <param name="Counts">The daily counts of each kind.</param>
/// <param name="Recoveries">How many counts of each kind can be recovered per day; each one costs one item.</param>
/// <param name="RewardUp">How much a count of <see cref="DailyLimit.RewardUps"/> adds to the drops, in percent.</param>
/// <param name="SisterBonus">How much each selected sister adds to the drops of an all-skip, in percent.</param>
/// <param name="Grades">The stages' names, which follow the name of their quest.</param>
/// <param name="First">The first-clear rewards of each stage, by rank.</param>
public sealed record SearchRules(
    int Counts,
    int Recoveries,
    [KeyOf(typeof(ItemTable))] int RecoveryItem,
    int RewardUp,
    int MostSisters,
    int SisterBonus,
    string[] Grades,
    Dictionary<int, Reward[]> First
)
{
    public static SearchRules Values { get; } = Tables.Read<SearchRules>("World/Quest/Search");
}
