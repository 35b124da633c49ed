namespace VEM.Server;

/// <summary>Something that comes again and again, so that on any day there is something to play and something that has ended.</summary>
/// <param name="Cycle">From one beginning to the next, in days; 0 for every first of a month.</param>
/// <param name="Days">For how many of them it runs; 0 for all.</param>
/// <param name="Offset">By how many days it is later than a row without one, whose cycle of whole weeks begins on a Monday.</param>
public sealed record CalendarRow(string Name, int Cycle, int Days = 0, int Offset = 0)
{
    static readonly DateOnly firstMonday = new(1, 1, 1);

    /// <summary>The last run that has begun by a day. It may have ended.</summary>
    public Run RunOn(DateOnly day)
    {
        DateOnly shifted = day.AddDays(-Offset);
        return Numbered(Cycle == 0 ? (shifted.Year - 1) * 12 + shifted.Month - 1 : shifted.DayNumber / Cycle);
    }

    internal Run Numbered(int number)
    {
        DateOnly first = FirstDayOf(number);
        return new Run(this, number, first, (Days == 0 ? FirstDayOf(number + 1) : first.AddDays(Days)).AddDays(-1));
    }

    DateOnly FirstDayOf(int number) => (Cycle == 0 ? firstMonday.AddMonths(number) : firstMonday.AddDays(number * Cycle)).AddDays(Offset);
}

/// <summary>All repeating periods, from <c>content/World/Calendar</c>. Days turn at the server's local midnight.</summary>
public static class Calendar
{
    const int SoonDays = 7;

    public const string Day = "day";
    public const string Week = "week";
    public const string Month = "month";

    static readonly IReadOnlyDictionary<string, CalendarRow> rows = Tables.ReadRows("World/Calendar", (CalendarRow row) => row.Name);

    public static CalendarRow? Find(string name) => rows.GetValueOrDefault(name);

    /// <summary>The row's run that is on today, or the one that has ended last.</summary>
    public static Run RunOf(this Call call, string row) => rows[row].RunOn(call.Today);

    /// <summary>Whether a row runs today. What has no row always does.</summary>
    public static bool IsRunning(this Call call, string? row) => row is null || call.RunOf(row).Includes(call.Today);

    /// <summary>The midnight with which a day ends.</summary>
    public static DateTimeOffset EndOf(this Call call, DateOnly day)
    {
        DateTime midnight = day.AddDays(1).ToDateTime(TimeOnly.MinValue);
        return new DateTimeOffset(midnight, call.World.Options.Time.LocalTimeZone.GetUtcOffset(midnight));
    }

    /// <summary>The midnight that ends some days, of which today is the first.</summary>
    public static DateTimeOffset AfterDays(this Call call, int days) => call.EndOf(call.Today.AddDays(days - 1));

    /// <summary>Whether a thing ends so soon that its owner is warned.</summary>
    public static bool IsSoon(this Call call, DateTimeOffset end) => end <= call.AfterDays(SoonDays);

    /// <summary>Of values by the hour from which each holds, that of now.</summary>
    public static T AtThisHour<T>(this Call call, IReadOnlyDictionary<int, T> fromHour) =>
        fromHour.Where(each => each.Key <= call.Now.Hour).MaxBy(each => each.Key).Value;
}
