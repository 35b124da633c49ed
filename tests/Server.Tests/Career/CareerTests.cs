using VEM.Network.Domain;
using Xunit;
using Xunit.Abstractions;

namespace VEM.Server.Tests;

/// <summary>Tests of the pace of the game from a new account's first day on: it can be played to its end, but not in one sitting.</summary>
public sealed class CareerTests(ITestOutputHelper output) : SensiblePlayer
{
    [Fact]
    public async Task One_visit_a_day_clears_the_first_chapter_at_once_and_the_normal_quest_in_two_weeks()
    {
        await Begin(Casual);
        await PlayAndTell();
        Assert.True(Next(Difficulty.Normal)?.Chapter.Number > 1, "The first chapter is not cleared on the first day.");

        while (Next(Difficulty.Normal) is { } next)
        {
            Assert.True(Day < 14, $"{next.Label} still stands after two weeks.");
            int before = Power;
            await PlayAndTell();
            Assert.True(Power > before, $"Day {Day} has brought no growth.");
        }

        Assert.InRange(Day, 6, 14);
        Assert.InRange(Fought.Where(attempt => attempt.Strength >= 1).Average(attempt => attempt.IsWon.AsFlag()), 0.9, 1);
    }

    [Fact]
    public async Task A_keen_player_needs_days_for_the_normal_quest_and_weeks_for_the_hard_one()
    {
        await Begin(Keen);
        await PlayAndTell();
        // A new rank refills the stamina, and spent stamina raises the rank. This must end at some point.
        Assert.InRange(Envelope.user_data.user_rank, 10, 25);
        await PlayAndTell();
        Assert.NotNull(Next(Difficulty.Normal));

        while (Next(Difficulty.Hard) is { } next)
        {
            Assert.True(Day < 30, $"{next.Label} still stands after a month.");
            await PlayAndTell();
        }

        Assert.InRange(Day, 10, 30);
    }

    async Task PlayAndTell()
    {
        await PlayDay();
        output.WriteLine(Standing());
    }
}
