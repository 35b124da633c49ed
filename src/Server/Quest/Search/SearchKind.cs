namespace VEM.Server;

/// <summary>What the daily count of a kind limits. The numbers are the protocol's <c>play_count_type</c>.</summary>
public enum DailyLimit
{
    /// <summary>A run costs one count and no stamina.</summary>
    Challenges = 1,

    /// <summary>A run costs stamina. While there are counts left, it also uses one and drops more.</summary>
    RewardUps = 2,
}

/// <summary>A kind of patrol or practice: one entry in the list, with one daily count for all its quests.</summary>
/// <param name="Levels">The levels of each quest's stages, from the first.</param>
/// <param name="Stamina">The stamina cost of each stage. For kinds without a stamina cost, it only determines experience and coins.</param>
/// <param name="Rank">The player rank that unlocks it.</param>
/// <param name="Riches">A factor for the usual number of coins.</param>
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
    /// <param name="Ground">The battle's background, which replaces that of the encounter.</param>
    public sealed record Quest(
        string Name,
        [Asset("Battle/BG/HighQuality/{0}.png")] string Ground,
        [KeyOf(typeof(EncounterTable))] string[] Encounters,
        SearchDrop[] Drops
    );

    /// <param name="Percent">The drop rate on each stage; 0 for no drop.</param>
    public sealed record SearchDrop(Reward Thing, int[] Percent);
}
