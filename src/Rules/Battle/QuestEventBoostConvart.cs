namespace VEM.Rules.Battle;

/// <summary>
/// The boosts of a subdue event's battle. A boost's type is its index here, and each step costs the price of the stage once more.
/// </summary>
public static class QuestEventBoostConvart
{
    public const int None = 1;

    static readonly int[] magn = [None, 2, 4];

    /// <summary>The damage factor of a boost type.</summary>
    public static int GetMagn(int type) => magn[type];

    /// <summary>Unknown factors count as no boost.</summary>
    public static int GetBoostType(int boostNum) => Math.Max(0, Array.IndexOf(magn, boostNum));

    /// <summary>The factor for the tickets that a boost costs.</summary>
    public static int GetCostFactor(int boostNum) => GetBoostType(boostNum) + 1;
}
