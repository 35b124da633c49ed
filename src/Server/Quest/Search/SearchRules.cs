namespace VEM.Server;

/// <summary>What holds for all patrols and practices: <c>content/World/Quest/Search.json</c>.</summary>
/// <param name="Counts">That a day gives each kind.</param>
/// <param name="Recoveries">That a day allows each kind; one item gives one count back.</param>
/// <param name="RewardUp">What a count of reward-ups adds to the drops, in percent.</param>
/// <param name="SisterBonus">What each applied sister adds to the drops of an all-skip, in percent.</param>
/// <param name="Grades">What stages are called after their quest's name, from the first.</param>
/// <param name="First">What each stage gives once, by rank.</param>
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
