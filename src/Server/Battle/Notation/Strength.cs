namespace VEM.Server;

/// <summary>What the numbers of a row depend on: how far its skill has grown, or how strong its enemy is.</summary>
/// <param name="NormAttack">What "1x" stands for; only enemies have it.</param>
public sealed record Strength(int Level, int MaxLevel, int NormAttack = 0)
{
    /// <summary>For rows that never grow.</summary>
    public static Strength Fixed { get; } = new(1, 1);

    /// <summary>From 0 at the first level to 1 at the last.</summary>
    public decimal Progress => MaxLevel > 1 ? (Level - 1m) / (MaxLevel - 1) : 0;
}
