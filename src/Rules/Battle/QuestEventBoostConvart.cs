namespace VEM.Rules.Battle;

/// <summary>The boosts of a subdue event's battle. A kind is a position in their row, and each costs the stage's tickets once more.</summary>
public static class QuestEventBoostConvart
{
    public const int None = 1;

    static readonly int[] magn = [None, 2, 4];

    /// <summary>How many times the damage a kind deals.</summary>
    public static int GetMagn(int type) => magn[type];

    /// <summary>What is not in the table counts as no boost.</summary>
    public static int GetBoostType(int boostNum) => Math.Max(0, Array.IndexOf(magn, boostNum));

    /// <summary>How many times the tickets a boost takes.</summary>
    public static int GetCostFactor(int boostNum) => GetBoostType(boostNum) + 1;
}
