namespace VEM.Shop;

/// <summary>What a character's pieces are still good for.</summary>
/// <param name="steps">The open steps of her growth, in order. The first is also a code for those that have none.</param>
/// <param name="held">The pieces that the player has.</param>
public sealed class PieceNeed(UnitRarityUpCostEntity[] steps, int held)
{
    const int MostStars = 5;

    /// <summary>The protocol counts so many levels before the core's first.</summary>
    const int LevelsBeforeCore = 2;

    /// <summary>The player does not have her, and pieces will not bring her.</summary>
    public bool IsLimited => steps[0].rarity < 0;

    bool IsFullyGrown => steps[0] is { rarity: >= 1, unique_skill_lv: >= 1, cost_count: < 0 };

    /// <summary>What all open steps take beyond those held; null where that can't be said.</summary>
    public int? InAll =>
        IsLimited ? null
        : IsFullyGrown ? 0
        : Math.Max(0, steps.Sum(step => step.cost_count) - held);

    /// <summary>The first step for which the player has too few, and how many; null where there is no such step.</summary>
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
