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
    public async Task A_keen_player_needs_days_for_the_normal_quest_and_more_than_a_week_for_both()
    {
        await Begin(Keen);
        await PlayAndTell();
        // A new rank refills the stamina, and spent stamina raises the rank. This must end at some point.
        Assert.InRange(Envelope.user_data.user_rank, 10, 25);
        await PlayAndTell();
        Assert.NotNull(Next(Difficulty.Normal));

        while (Next(Difficulty.Hard) is { } next)
        {
            Assert.True(Day < 20, $"{next.Label} still stands after {Day} days.");
            await PlayAndTell();
        }

        Assert.InRange(Day, 6, 20);
    }

    /// <summary>
    /// The number of days until a stage is cleared depends mostly on which characters were drawn: it hardly changes with half of all drops.
    /// The experience that two players have earned does.
    /// </summary>
    [Fact]
    public async Task Four_keen_days_bring_about_a_million_of_experience()
    {
        long[] earned = await Task.WhenAll(Enumerable.Range(Seed, 2).Select(seed => new Other(seed).Earn(days: 4)));
        output.WriteLine(string.Join(' ', earned));
        Assert.True(
            earned.Average() is > 900_000 and < 1_400_000,
            $"Two players have earned {earned.Average():N0} of experience in four days instead of 900,000 to 1,400,000. "
                + "This comes from what stages, practice quests, events and missions give, and from how fast stamina returns."
        );
    }

    async Task PlayAndTell()
    {
        await PlayDay();
        output.WriteLine(Standing());
    }

    /// <summary>A player with other luck, in a world of their own.</summary>
    sealed class Other(int seed) : SensiblePlayer
    {
        protected override int Seed => seed;

        public async Task<long> Earn(int days)
        {
            await InitializeAsync();
            try
            {
                await Begin(Keen);
                while (Day < days)
                    await PlayDay();
                return Earned;
            }
            finally
            {
                await DisposeAsync();
            }
        }
    }
}
