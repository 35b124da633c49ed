namespace VEM.ContentBuilding.Items;

/// <summary>The table <c>Recipes/Signs</c>: the signs that show in battles and on growth screens what a skill does.</summary>
/// <param name="Effects">The effects on a unit or a team.</param>
/// <param name="Skills">The signs of skill icons by kind, in the order of the kinds' numbers.</param>
/// <param name="ModeChange">The sign of the one skill icon that marks a change of mode in battles.</param>
/// <param name="Awakenings">The signs of awakening gauges, numbered from 1.</param>
/// <param name="Enchantments">The signs of equipment's enchantments, by number.</param>
sealed record SignTable(
    Effect[] Effects,
    Dictionary<SignKind, string[]> Skills,
    string ModeChange,
    string[] Awakenings,
    Dictionary<int, string> Enchantments
);

/// <param name="Types">The numbers of all effects that share this name and sign.</param>
sealed record Effect(string Name, string Sign, SignKind Kind, int[] Types);

enum SignKind
{
    Strike,
    Push,
    Up,
    Down,
    Ailment,
    Heal,
    Special,
}
