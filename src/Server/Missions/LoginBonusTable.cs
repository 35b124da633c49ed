namespace VEM.Server;

/// <param name="Kind">Which board it has: 1 that of every day, 4 that of a countdown, and that of an event for all others.</param>
/// <param name="Period">The calendar row with whose runs it begins anew; without one, it does when it is full.</param>
/// <param name="Background">By the hour from which it is shown.</param>
/// <param name="Character">Who speaks on it.</param>
/// <param name="Away">Greets who comes back after so many days, or with 0 a newcomer; null for a bonus of all players.</param>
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
    [KeyOf(typeof(Calendar))] string? Period = null,
    int? Away = null
);

/// <param name="Voice">The number of the voice that goes with it.</param>
public sealed record Greeting(string First, string Then, string Voice);

/// <summary>All login bonuses, in the order in which they are shown.</summary>
public static class LoginBonusTable
{
    public static LoginBonus[] Values { get; } = Tables.Read<LoginBonus[]>("World/LoginBonus");

    /// <summary>That of the bonus which greets who was away for some days; 0 when none does.</summary>
    public static int AwayFor(int days) => Values.Max(bonus => bonus.Away <= days ? bonus.Away.Value : 0);
}
