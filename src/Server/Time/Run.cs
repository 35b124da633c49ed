using VEM.Network.Domain;

namespace VEM.Server;

/// <summary>One run of a <see cref="CalendarRow"/>.</summary>
/// <param name="Number">Increases by one with each run.</param>
/// <param name="Last">The last day on which it runs.</param>
public sealed record Run(CalendarRow Row, int Number, DateOnly First, DateOnly Last)
{
    public DateTime FirstMinute => First.ToDateTime(TimeOnly.MinValue);

    /// <summary>The end that players see.</summary>
    public DateTime LastMinute => Last.ToDateTime(new TimeOnly(23, 59));

    public Run Previous() => Row.Numbered(Number - 1);

    public Run Next() => Row.Numbered(Number + 1);

    public EventScheduleEntity AsSchedule() => new() { start_date = TimeText.Exact(FirstMinute), end_date = TimeText.Exact(LastMinute) };

    /// <summary>Whether data that were saved in another run must start again in this one.</summary>
    /// <param name="saved">The other run's number; see <see cref="Calendar.LastCounted"/> for a later one.</param>
    public bool Replaces(int saved, DateOnly today) => saved < Number || saved > Row.RunOn(today.LastCounted()).Number;

    public bool Includes(DateOnly day) => First <= day && day <= Last;

    /// <summary>The part of it that has passed, from 0 to 1.</summary>
    public double PartGoneBy(DateTimeOffset now) =>
        Math.Clamp((now.DateTime - FirstMinute).TotalDays / (Last.DayNumber - First.DayNumber + 1), 0, 1);
}
