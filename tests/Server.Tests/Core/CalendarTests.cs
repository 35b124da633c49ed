using Xunit;

namespace VEM.Server.Tests;

public sealed class CalendarTests
{
    static readonly CalendarRow fortnight = new("event", Cycle: 14, Days: 10, Offset: 3);

    [Theory]
    [InlineData(7, 0, 0, "2026-04-05", "2026-03-30", "2026-04-05")]
    [InlineData(7, 0, 0, "2026-04-06", "2026-04-06", "2026-04-12")]
    [InlineData(7, 5, 0, "2026-04-05", "2026-03-30", "2026-04-03")]
    [InlineData(7, 1, 6, "2026-04-04", "2026-03-29", "2026-03-29")]
    [InlineData(1, 0, 0, "2026-12-31", "2026-12-31", "2026-12-31")]
    [InlineData(0, 0, 0, "2028-02-29", "2028-02-01", "2028-02-29")]
    [InlineData(0, 7, 14, "2027-01-02", "2026-12-15", "2026-12-21")]
    public void A_day_belongs_to_the_last_run_that_has_begun(int cycle, int days, int offset, string day, string first, string last)
    {
        Run run = new CalendarRow("", cycle, days, offset).RunOn(DateOnly.Parse(day));
        Assert.Equal((DateOnly.Parse(first), DateOnly.Parse(last)), (run.First, run.Last));
        Assert.Equal(run, run.Row.RunOn(run.Next().First.AddDays(-1)));
        Assert.Equal(run.Previous(), run.Row.RunOn(run.First.AddDays(-1)));
    }

    static readonly DateOnly today = new(2026, 4, 1);

    [Fact]
    public void A_day_that_comes_again_is_counted_on_and_one_of_a_wrong_clock_is_not()
    {
        var count = new DailyCount();
        count.Add(today, 2);
        count.Add(today.AddDays(-2));
        Assert.Equal((3, 0), (count.On(today), count.On(today.AddDays(1))));

        count.Add(today.AddYears(3));
        Assert.True(count.TakeFirst(today));
        Assert.False(count.TakeFirst(today));
    }

    [Fact]
    public void A_run_that_comes_again_goes_on_with_its_own_progress()
    {
        var daily = new CalendarRow("day", Cycle: 1);
        var progress = new PerRun<List<int>>();
        On(0).Add(0);
        On(1).Add(1);
        Assert.Equal([0], On(0));
        Assert.Equal([1], On(1));
        // The progress of day -1 is no longer stored, so the latest progress is returned. With an empty one, rewards would be paid twice.
        Assert.Equal([1], On(-1));

        Assert.Empty(On(1000));
        Assert.Equal([1], On(1));
        Assert.Empty(On(2));

        List<int> On(int day) => progress.In(daily.RunOn(today.AddDays(day)), today.AddDays(day));
    }

    [Fact]
    public void What_the_residents_have_done_rises_through_a_run_to_its_end()
    {
        Run run = fortnight.RunOn(new DateOnly(2026, 4, 1));
        var begin = new DateTimeOffset(run.FirstMinute, TimeSpan.FromHours(9));
        double[] parts = [.. Enumerable.Range(0, 14 * 4).Select(quarter => Residents.PartDone(run, begin.AddHours(6 * quarter)))];
        Assert.Equal((0, 1), (parts[0], parts[10 * 4]));
        Assert.Equal(parts.Order(), parts);
    }
}
