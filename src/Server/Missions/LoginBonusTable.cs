namespace VEM.Server;

/// <param name="Kind">Which board it has: 1 that of every day, 2 that of an event, 4 that of a countdown.</param>
/// <param name="Period">The calendar row with whose runs it begins anew; without one, it does when it is full.</param>
/// <param name="Background">By the hour from which it is shown.</param>
/// <param name="Character">Who speaks on it.</param>
/// <param name="Greetings">One for each stamp; after the last one they begin again.</param>
public sealed record LoginBonus(
    int Id,
    int Kind,
    string Name,
    [Asset(AssetAttribute.Background, "Sprites/LoginBonus/{0}.png")] Dictionary<int, string> Background,
    [Asset("Sprites/LoginBonus/{0}.png")] string Logo,
    [Asset("Sprites/Stamp/{0}.png")] string Stamp,
    [KeyOf(typeof(CharacterTable))] int Character,
    string Speaker,
    Greeting[] Greetings,
    Reward[] Days,
    [KeyOf(typeof(Calendar))] string? Period = null
);

/// <param name="Voice">The number of the voice that goes with it.</param>
public sealed record Greeting(string First, string Then, string Voice);

/// <summary>All login bonuses, in the order in which they are shown.</summary>
public static class LoginBonusTable
{
    public static LoginBonus[] Values { get; } = Tables.Read<LoginBonus[]>("World/LoginBonus");
}
