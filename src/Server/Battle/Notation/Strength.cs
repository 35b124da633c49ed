namespace VEM.Server;

/// <summary>What the numbers of a row depend on: the level of its skill, or the strength of its enemy.</summary>
/// <param name="NormAttack">The value of "1x". Only enemies have it.</param>
/// <param name="EvenAttack">
/// The same without the encounter's might, for values that are compared with the damage of the player's team.
/// </param>
public sealed record Strength(int Level, int MaxLevel, int NormAttack = 0, int EvenAttack = 0)
{
    /// <summary>For rows without levels.</summary>
    public static Strength Fixed { get; } = new(1, 1);

    /// <summary>From 0 at the first level to 1 at the last.</summary>
    public decimal Progress => MaxLevel > 1 ? (Level - 1m) / (MaxLevel - 1) : 0;
}
