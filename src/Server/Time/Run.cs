using VEM.Network.Domain;

namespace VEM.Server;

/// <summary>One time round of a <see cref="CalendarRow"/>.</summary>
/// <param name="Number">Rises by one from run to run.</param>
/// <param name="Last">The last day on which it runs.</param>
public sealed record Run(CalendarRow Row, int Number, DateOnly First, DateOnly Last)
{
    public DateTime FirstMinute => First.ToDateTime(TimeOnly.MinValue);

    /// <summary>The end as players are told it.</summary>
    public DateTime LastMinute => Last.ToDateTime(new TimeOnly(23, 59));

    public Run Previous() => Row.Numbered(Number - 1);

    public Run Next() => Row.Numbered(Number + 1);

    public EventScheduleEntity AsSchedule() => new() { start_date = TimeText.Exact(FirstMinute), end_date = TimeText.Exact(LastMinute) };

    public bool Includes(DateOnly day) => First <= day && day <= Last;

    /// <summary>How much of it has gone by, from 0 to 1.</summary>
    public double PartGoneBy(DateTimeOffset now) =>
        Math.Clamp((now.DateTime - FirstMinute).TotalDays / (Last.DayNumber - First.DayNumber + 1), 0, 1);
}
