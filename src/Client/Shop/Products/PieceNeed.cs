namespace VEM.Shop;

/// <summary>Calculates how many more pieces of a character the player can use.</summary>
/// <param name="steps">
/// The stars and core levels that the character can still gain, in order. If there are none, the first element contains a code for the
/// reason.
/// </param>
/// <param name="held">The number of pieces that the player has.</param>
public sealed class PieceNeed(UnitRarityUpCostEntity[] steps, int held)
{
    const int MostStars = 5;

    /// <summary>The difference between the level in the protocol and the core level.</summary>
    const int LevelsBeforeCore = 2;

    /// <summary>Whether the player doesn't have the character, and can't get her with pieces.</summary>
    public bool IsLimited => steps[0].rarity < 0;

    bool IsFullyGrown => steps[0] is { rarity: >= 1, unique_skill_lv: >= 1, cost_count: < 0 };

    /// <summary>The number of pieces that are missing until the character is fully grown; null if it is unknown.</summary>
    public int? InAll =>
        IsLimited ? null
        : IsFullyGrown ? 0
        : Math.Max(0, steps.Sum(step => step.cost_count) - held);

    /// <summary>
    /// The first star or core level for which the player has too few pieces, and how many are missing; null if there is none.
    /// </summary>
    public (string Text, int Missing)? Next
    {
        get
        {
            if (InAll is null or 0)
                return null;
            int needed = 0;
            foreach (UnitRarityUpCostEntity step in steps)
            {
                needed += step.cost_count;
                if (needed > held)
                    return (TextOf(step), needed - held);
            }
            return null;
        }
    }

    static string TextOf(UnitRarityUpCostEntity step) =>
        step switch
        {
            { rarity: >= MostStars, unique_skill_lv: > LevelsBeforeCore } => $"コアLv{step.unique_skill_lv - LevelsBeforeCore}まであと",
            { rarity: 0 } => "Orvane獲得まであと",
            _ => $"★{step.rarity}まであと",
        };
}
