namespace VEM.Server;

/// <summary>One login bonus.</summary>
/// <param name="Kind">Which board it has: 1 that of every day, 2 that of an event, 4 that of a countdown.</param>
/// <param name="Every">What it begins anew with: each <c>week</c> or <c>month</c>; without it, it does when it is full.</param>
/// <param name="Background">By the hour from which it is shown.</param>
/// <param name="Character">Who speaks on it.</param>
/// <param name="Greetings">One for each stamp; after the last one they begin again.</param>
public sealed record LoginBonus(
    int Id,
    int Kind,
    string Name,
    string? Every,
    Dictionary<int, string> Background,
    string Logo,
    string Stamp,
    int Character,
    string Speaker,
    Greeting[] Greetings,
    DayReward[] Days
)
{
    public string BackgroundAt(DateTimeOffset now) => Background.Where(each => each.Key <= now.Hour).MaxBy(each => each.Key).Value;

    /// <summary>The first and the last day of the round that a day belongs to; none for a bonus without a time.</summary>
    public (DateOnly First, DateOnly Last)? RoundOf(DateOnly day)
    {
        if (Every is null)
            return null;
        DateOnly first = Every == "week" ? day.AddDays(-((int)day.DayOfWeek + 6) % 7) : new DateOnly(day.Year, day.Month, 1);
        return (first, Every == "week" ? first.AddDays(6) : first.AddMonths(1).AddDays(-1));
    }
}

/// <param name="Voice">The number of the voice that goes with it.</param>
public sealed record Greeting(string First, string Then, string Voice);

public sealed record DayReward(int Item, int Count);

/// <summary>All login bonuses, in the order in which they are shown.</summary>
public static class LoginBonusTable
{
    public static LoginBonus[] Values { get; } = Tables.Read<LoginBonus[]>("World/LoginBonus");
}
