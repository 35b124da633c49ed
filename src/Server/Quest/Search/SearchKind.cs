namespace VEM.Server;

/// <summary>What the daily count of a kind limits. The numbers are the wire's <c>play_count_type</c>.</summary>
public enum DailyLimit
{
    /// <summary>A run costs one count and no stamina.</summary>
    Challenges = 1,

    /// <summary>A run costs stamina, and drops more while the count lasts.</summary>
    RewardUps = 2,
}

/// <summary>A kind of patrol or practice: one plate of the list, with one daily count for all of its quests.</summary>
/// <param name="Levels">Of each quest's stages, from the first.</param>
/// <param name="Stamina">Of each stage. Where the count pays, it only measures experience and coins.</param>
/// <param name="Rank">The player's, with which it opens.</param>
/// <param name="Riches">A factor for the usual coins.</param>
public sealed record SearchKind(
    int Type,
    QuestKind Family,
    DailyLimit Limit,
    int[] Levels,
    int[] Stamina,
    SearchKind.Quest[] Quests,
    int Rank = 1,
    int Riches = 1
)
{
    /// <param name="Ground">It is fought there, wherever its enemies come from.</param>
    public sealed record Quest(
        string Name,
        [Asset("Battle/BG/HighQuality/{0}.png")] string Ground,
        [KeyOf(typeof(EncounterTable))] string[] Encounters,
        Yield[] Drops
    );

    /// <param name="Percent">For each stage; 0 where it is not found.</param>
    public sealed record Yield(Reward Thing, int[] Percent);
}
