namespace VEM.Server;

/// <param name="Kind">The layout of its board: 1 for the daily bonus, 4 for a countdown, any other number for an event.</param>
/// <param name="Period">The calendar row whose runs reset it; without one, it starts over when it is full.</param>
/// <param name="Background">The background by time of day; the key is the hour from which it is shown.</param>
/// <param name="Character">The character who speaks on the board.</param>
/// <param name="Away">The days of absence after which a returning player gets it; 0 for new players, null for all players.</param>
/// <param name="Greetings">The lines for each stamp; after the last one, they start over.</param>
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

/// <param name="Voice">The number of the voice clip.</param>
public sealed record Greeting(string First, string Then, string Voice);

/// <summary>All login bonuses, in the order in which they are shown.</summary>
public static class LoginBonusTable
{
    public static LoginBonus[] Values { get; } = Tables.Read<LoginBonus[]>("World/LoginBonus");

    /// <summary>The <see cref="LoginBonus.Away"/> of the bonus for a player who was away for this many days; 0 for none.</summary>
    public static int AwayFor(int days) => Values.Max(bonus => bonus.Away <= days ? bonus.Away.Value : 0);
}
