using VEM.Network.Domain;
using Xunit;

namespace VEM.Server.Tests;

/// <summary>The game is started once with a clock that is years ahead, and then goes on in the present.</summary>
public sealed class WrongClockTests : ServerTest
{
    const int YearsAhead = 4;

    Start start = Start.Seasoned;

    protected override ServerOptions Change(ServerOptions options) => options with { Start = start };

    async Task<int> Visit()
    {
        await SignIn();
        int stamps = (await Ask<LoginBonusListRepository>(ApiName.LoginBonusList)).result.login_bonus_list.Length;
        await Ask<HomeDataRepository>(ApiName.HomeData);
        await Ask<MissionListRepository>(ApiName.MissionList);
        await Ask<QuestEventListRepository>(ApiName.QuestEventList);
        await Ask<PresentBoxReciveListRepository>(ApiName.PresentBoxReciveList, new PresentBoxReciveItemRequest { limit_condition = 1 });
        return stamps;
    }

    [Fact]
    public async Task Neither_the_daily_game_nor_what_the_player_has_is_lost()
    {
        await Visit();
        MissionList daily = MissionTable.All.First(list => list.Kind == MissionListKind.Daily);
        EventVisit running = Arrange(call => call.RunningEvents(EventKind.Subdue).First());
        (Reward stones, Reward point) = (Reward.PaidStones(50), Reward.Item(PassTable.Featured.Point, 10));
        Arrange(call =>
        {
            call.Grant(call.AsBought(stones), point);
            call.SendPresent(stones, "test", call.AfterDays(30));
            new EventVisit(call, running.Event).Progress.Count = 12;
            OpenGacha steps = StepUp(call);
            steps.Use(steps.Step.Trades[0]);
        });
        int[] before = Belongings();

        Time.Now = Time.Now.AddYears(YearsAhead);
        await Visit();
        Arrange(call => call.Pay(Reward.Coins(1)));
        Assert.Equal(0, Arrange(StepUp).StepIndex);

        Time.Now = Time.Now.AddYears(-YearsAhead).AddDays(1);
        Assert.True(await Visit() > 0);
        Assert.Equal(before, Belongings());
        Assert.Empty(Arrange(call => call.Missions(list => list == daily))[0].Sheet.Received);
        Time.Now = Time.Now.AddDays(1);
        Assert.True(await Visit() > 0);

        int[] Belongings() =>
            Arrange(call =>
                new[]
                {
                    call.Held(stones),
                    call.Held(point),
                    call.Player.Get<PresentBook>().Waiting.Count(present => present.Text == "test"),
                    (int)new EventVisit(call, running.Event).Progress.Count,
                    StepUp(call).StepIndex,
                }
            );

        static OpenGacha StepUp(Call call) => call.OpenGachas().First(open => open.Gacha.Kind == GachaKind.StepUp);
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
        Time.Now = Time.Now.AddDays(1);
        Assert.True(await Visit() > first);
    }
}
