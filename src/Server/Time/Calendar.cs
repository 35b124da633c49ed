namespace VEM.Server;

/// <summary>A repeating period, such as that of an event. Rows repeat forever, so that there is always something running.</summary>
/// <param name="Cycle">The days from one start to the next; 0 to start on the first of each month.</param>
/// <param name="Days">For how many days it runs; 0 for the whole cycle.</param>
/// <param name="Offset">By how many days its start is shifted. Without an offset, a cycle of whole weeks starts on a Monday.</param>
public sealed record CalendarRow(string Name, int Cycle, int Days = 0, int Offset = 0) : ICheckedRow
{
    static readonly DateOnly firstMonday = new(1, 1, 1);

    /// <summary>The latest run that has started by this day. It may already have ended.</summary>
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

    string ICheckedRow.Label => Name;

    IEnumerable<string> ICheckedRow.Faults()
    {
        if (Cycle < 0 || Days < 0 || (Cycle > 0 && Days > Cycle))
            yield return $"It can't run for {Days} days in a cycle of {Cycle}.";
    }

    DateOnly FirstDayOf(int number) => (Cycle == 0 ? firstMonday.AddMonths(number) : firstMonday.AddDays(number * Cycle)).AddDays(Offset);
}

/// <summary>All repeating periods, from <c>content/World/Calendar</c>. A new day starts at midnight in the server's time zone.</summary>
public static class Calendar
{
    const int SoonDays = 7;

    public const string Day = "day";
    public const string Week = "week";
    public const string Month = "month";

    static readonly IReadOnlyDictionary<string, CalendarRow> rows = Tables.ReadRows("World/Calendar", (CalendarRow row) => row.Name);

    public static CalendarRow? Find(string name) => rows.GetValueOrDefault(name);

    /// <summary>The row's current run, or the latest one if none is running.</summary>
    public static Run RunOf(this Call call, string row) => rows[row].RunOn(call.Today);

    /// <summary>Whether a row is running today. Null always is.</summary>
    public static bool IsRunning(this Call call, string? row) => row is null || call.RunOf(row).Includes(call.Today);

    /// <summary>
    /// The latest saved day that counts. A player who travels, or sets the clock back by a day or two, must not be paid again for the days
    /// that come again. A day further ahead was saved under a wrong clock, which must not stop the game until then.
    /// </summary>
    public static DateOnly LastCounted(this DateOnly today) => today.AddDays(2);

    /// <summary>The midnight at the end of a day.</summary>
    public static DateTimeOffset EndOf(this Call call, DateOnly day)
    {
        DateTime midnight = day.AddDays(1).ToDateTime(TimeOnly.MinValue);
        return new DateTimeOffset(midnight, call.World.Options.Time.LocalTimeZone.GetUtcOffset(midnight));
    }

    /// <summary>A call for the same player in the last minute of a day.</summary>
    internal static Call AtEndOf(this Call call, DateOnly day) => call.At(call.EndOf(day).AddMinutes(-1));

    /// <summary>The midnight at the end of a number of days, counting today as the first.</summary>
    public static DateTimeOffset AfterDays(this Call call, int days) => call.EndOf(call.Today.AddDays(days - 1));

    /// <summary>
    /// Whether an end has passed on the player's own clock. What ends with a month must last as long as the month, also for a player who
    /// has travelled to another time zone since.
    /// </summary>
    public static bool HasPassed(this DateTimeOffset end, DateTimeOffset now) => end.DateTime <= now.DateTime;

    /// <summary>Whether something expires so soon that the player gets a warning.</summary>
    public static bool IsSoon(this Call call, DateTimeOffset end) => end <= call.AfterDays(SoonDays);

    /// <summary>The value for the current time of day; each key is the hour from which its value applies.</summary>
    public static T AtThisHour<T>(this Call call, IReadOnlyDictionary<int, T> fromHour) =>
        fromHour.Where(each => each.Key <= call.Now.Hour).MaxBy(each => each.Key).Value;
}
