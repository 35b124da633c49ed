using VEM.Network.Domain;
using Xunit;

namespace VEM.Server.Tests;

/// <summary>Tests of what happens if the game is started once with a clock that is years wrong, and then with the right time.</summary>
public sealed class WrongClockTests : ServerTestBase
{
    const int YearsAhead = 4;

    Start start = Start.Seasoned;

    protected override ServerOptions Change(ServerOptions options) => options with { Start = start };

    async Task<int> Visit()
    {
        await SignIn();
        int stamps = (await Ask<LoginBonusListRepository>(ApiName.LoginBonusList)).result.login_bonus_list.Length;
        await Ask<AppealMovieRepository>(ApiName.AppealMovieData);
        await Ask<HomeDataRepository>(ApiName.HomeData);
        await Ask<MissionListRepository>(ApiName.MissionList);
        await Ask<QuestEventListRepository>(ApiName.QuestEventList);
        await Ask<PresentBoxReciveListRepository>(ApiName.PresentBoxReciveList, new PresentBoxReciveItemRequest { limit_condition = 1 });
        return stamps;
    }

    /// <param name="years">
    /// The number of years by which the clock is ahead at the one start with the wrong time; negative if it is behind.
    /// </param>
    [Theory]
    [InlineData(4)]
    [InlineData(-4)]
    public async Task Neither_the_daily_game_nor_what_the_player_has_is_lost(int years)
    {
        await Visit();
        MissionList daily = MissionTable.All.First(list => list.Kind == MissionListKind.Daily);
        EventVisit running = Arrange(call => call.RunningEvents(EventKind.Subdue).First());
        var stones = Reward.PaidStones(50);
        int raid = Arrange(call => call.RunningEvents(EventKind.SoloRaid).First().Event.Id);
        Arrange(call =>
        {
            call.SendPresent(stones, "test", call.AfterDays(30));
            new SoloRaidVisit(new EventVisit(call, EventTable.Get(raid))).Progress.HasEntered = true;
            new EventVisit(call, running.Event).Progress.Count = 12;
            OpenGacha steps = StepUp(call);
            steps.Use(steps.Step.Trades[0]);
        });
        // Leave out lottery tickets: with a clock that is ahead, their gacha seems over, and they are exchanged for prizes.
        int[] lots = [.. GachaTable.All.Select(gacha => gacha.Lottery?.Item ?? 0)];
        Arrange(call =>
        {
            foreach (Item item in ItemTable.All.Where(item => !lots.Contains(item.Id) && call.Fits(Reward.Item(item.Id, 3))))
                call.Grant(call.AsBought(Reward.Item(item.Id, 3)));
        });
        int[] before = Belongings();
        Holdings held = Arrange(Holdings.Of);

        DateTimeOffset present = Time.Now;
        Time.Now = present.AddYears(years);
        await Visit();
        Arrange(call => call.Pay(Reward.Coins(1)));
        Assert.Equal(0, Arrange(StepUp).StepIndex);

        Time.Now = present;
        await Visit();
        Assert.Equal(before, Belongings());
        Arrange(call => call.Grant(Reward.Coins(1)));
        Holdings change = Arrange(Holdings.Of).Since(held);
        Assert.False(change.HasLoss, change.ToString());

        Time.Now = present.AddDays(1);
        Assert.True(await Visit() > 0);
        Assert.Equal(before, Belongings());
        Assert.Empty(Arrange(call => call.Missions(list => list == daily))[0].Sheet.Received);
        Time.Now = Time.Now.AddDays(1);
        Assert.True(await Visit() > 0);

        int[] Belongings() =>
            Arrange(call =>
                new[]
                {
                    call.Player.Get<PresentBook>().Waiting.Count(present => present.Text == "test"),
                    (int)new EventVisit(call, running.Event).Progress.Count,
                    StepUp(call).StepIndex,
                    // Whether the raid has given the reward for the final rank.
                    new SoloRaidVisit(new EventVisit(call, EventTable.Get(raid))).Progress.IsRewarded.AsFlag(),
                }
            );

        static OpenGacha StepUp(Call call) => call.OpenGachas().First(open => open.Gacha.Kind == GachaKind.StepUp);
    }

    /// <summary>
    /// The welcome gifts depend on the stored first day of the account, and the season pass on the stored season. A start in the past must
    /// change neither.
    /// </summary>
    [Fact]
    public async Task One_start_in_the_past_takes_no_welcome_gift_and_pays_no_season_twice()
    {
        start = Start.New;
        await Restart();
        await Visit();
        DateOnly first = Player.Get<ProfileBook>().FirstDay;
        Arrange(call => call.Grant(Reward.Item(PassTable.Featured.Point, 300)));
        Time.Now = Time.Now.AddMonths(1);
        await Visit();
        await Visit();
        int paid = Paid();
        Assert.NotEqual(0, paid);
        DateTimeOffset present = Time.Now;
        Time.Now = present.AddMonths(-2);
        await Visit();
        Time.Now = present;
        await Visit();
        Assert.Equal((first, paid), (Player.Get<ProfileBook>().FirstDay, Paid()));

        int Paid() => Player.Get<PresentBook>().Waiting.Count(each => each.Text == RunEnds.Unclaimed(PassTable.Featured.Name));
    }

    [Fact]
    public async Task An_account_that_was_made_then_begins_in_the_present()
    {
        start = Start.New;
        await Restart();
        Time.Now = Time.Now.AddYears(YearsAhead);
        await Visit();
        Time.Now = Time.Now.AddYears(-YearsAhead);
        int first = await Visit();
        DateOnly begun = Player.Get<ProfileBook>().FirstDay;
        Time.Now = Time.Now.AddDays(1);
        Assert.True(await Visit() > first);
        Time.Now = Time.Now.AddYears(YearsAhead);
        await Visit();
        Assert.Equal(begun, Player.Get<ProfileBook>().FirstDay);
    }
}
