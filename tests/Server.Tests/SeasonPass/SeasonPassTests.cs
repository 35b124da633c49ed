/*
 * Checks the season pass: points reach rows, a row pays on a free track and on one that a key
 * unlocks, and what nobody received is sent as presents. Earn signs in and grants points, Receive
 * takes rewards, and Row and Sum give the expected ones from the server's own table. Change starts
 * with a new player, so that the points a test earns are the only ones and the sums come out.
 */
using VEM.Network.Domain;
using Xunit;

namespace VEM.Server.Tests;

public sealed class SeasonPassTests : ServerTestBase
{
    const int Weekly = 2;

    static Pass Pass => PassTable.Get(Weekly);
    static int Point => Pass.Point;
    static int Key => Pass.Keys[0];

    /// <summary>Returns the rewards of a row: the free one, and then the one that the key unlocks. The first row is 1.</summary>
    static Reward[] Row(int number) => Pass.Rows[number - 1].Gives;

    static IEnumerable<(int, int)> Sum(params Reward[] rewards) => Reward.Sum(rewards).Select(reward => (reward.Id, reward.Count));

    protected override ServerOptions Change(ServerOptions options) => options with { Start = Start.New };

    async Task<SeasonPassTopEntity> Top() =>
        (await Ask<SeasonPassTopRepository>(ApiName.SeasonPassTop, new SeasonPassRequest { season_pass_id = Weekly })).result;

    /// <summary>
    /// Takes the rows up to the one that needs this many points; 0 takes whatever has been reached.
    /// </summary>
    async Task<(int, int)[]> Receive(int need) =>
        [
            .. (
                await Ask<SeasonPassGetRepository>(
                    ApiName.SeasonPassGet,
                    new SeasonPassGetRequest { season_pass_id = Weekly, achieved_value = need }
                )
            ).result.reward_list.Select(reward => (reward.reward_id, reward.reward_count)),
        ];

    async Task Earn(int points)
    {
        await SignIn();
        Arrange(call => call.Grant(Reward.Item(Point, points)));
    }

    [Fact]
    public void Every_row_pays_on_each_track_and_every_pass_has_a_milestone() => Assert.All(PassTable.Values, pass =>
        {
            Assert.All(pass.Rows, row => Assert.Equal(pass.Tracks, row.Gives.Length));
            Assert.Contains(pass.Rows, row => row.IsMain);
            // Points and keys share one period, so a key can't outlast the points it belongs to.
            Assert.All([pass.Point, .. pass.Keys], (int item) =>
                Assert.Equal(ItemTable.Get(pass.Point).Period!, ItemTable.Get(item).Period)
            );
        });

    [Fact]
    public async Task A_row_pays_those_before_it_once_and_a_key_opens_earlier_rows()
    {
        // The rows lie 20 points apart: 65 points reach rows 1 to 3 at 20, 40 and 60, and the next
        // row is at 80.
        await Earn(65);
        Assert.Equal(Sum(Row(1)[0], Row(2)[0]), await Receive(40));
        Assert.Empty(await Receive(40));
        Arrange(call => call.Grant(Reward.Item(Key)));
        // The free reward of row 1 is already paid, so the key adds just the second one.
        Assert.Equal(Sum(Row(1)[1]), await Receive(20));
        Assert.Equal(Sum([Row(2)[1], .. Row(3)]), await Receive(0));
        SeasonPassTopEntity top = await Top();
        Assert.Equal((0, 80), (top.is_receivable_reward, top.season_point_data.next_achieved_value));
    }

    [Theory]
    [InlineData(-20)]
    [InlineData(30)]
    [InlineData(80)]
    [InlineData(int.MaxValue)]
    public async Task What_is_no_reached_row_is_refused(int need)
    {
        // With 65 points, 30 lies between two rows and 80 isn't reached yet.
        await Earn(65);
        Assert.Empty(await Receive(need));
        Assert.Equal(6003, Envelope.code);
    }

    [Fact]
    public async Task The_last_row_comes_again_with_every_step()
    {
        await Earn(185);
        SeasonPassTopEntity top = await Top();
        // The last row is at 140 and pays again for every 20 points more. 140, 160 and 180 lie
        // within 185, which makes 3. No row follows, hence -1.
        Assert.Equal((3, -1), (top.reward_data_list[^1].normal_data.stock_count, top.season_point_data.next_achieved_value));
        // Clears the rows before the last, so that the next answer holds the last one alone.
        await Receive(120);
        Assert.Equal(Sum(Row(7)[0].Times(3)), await Receive(140));
        Assert.Equal(1, (await Top()).reward_data_list[^1].normal_data.reward_list[0].is_received);
        // 185 + 15 = 200, which is one more step.
        Arrange(call => call.Grant(Reward.Item(Point, 15)));
        Assert.Equal(Sum(Row(7)[0]), await Receive(0));
    }

    [Fact]
    public async Task A_new_period_takes_points_keys_and_receipts()
    {
        await Earn(20);
        Arrange(call => call.Grant(Reward.Item(Key)));
        await Receive(0);
        Time.Now += TimeSpan.FromDays(7);
        await Earn(25);
        // 25 and not 45: the first week's points are gone.
        Assert.Equal((25, 0), (Held(Point), (await Top()).is_premium));
        Assert.Equal(Sum(Row(1)[0]), await Receive(0));
    }

    [Fact]
    public async Task What_was_not_received_comes_as_presents_once_after_the_end()
    {
        await Earn(65);
        await Receive(20);
        Arrange(call => call.Grant(Reward.Item(Key)));
        Reward[] expected = Reward.Sum([Row(2)[0], Row(1)[1], Row(2)[1], .. Row(3)]);
        // Later visits must find the same presents and no more. The single points that Earn adds
        // reach no row, so the newer weeks leave nothing to send.
        foreach (int days in (int[])[20, 0, 1, 7, 7])
        {
            Time.Now += TimeSpan.FromDays(days);
            await Earn(1);
            var sent = Player.Get<PresentBook>().Waiting.Where(present => present.Text.Contains("未受取報酬"));
            Assert.Equivalent(expected, sent.Select(present => present.Reward), strict: true);
        }
    }

    [Fact]
    public async Task A_period_that_comes_again_pays_nothing_twice()
    {
        await Earn(65);
        await Receive(0);
        Time.Now = new DateTimeOffset(Arrange(call => call.RunOf(Calendar.Week)).Next().FirstMinute, Time.Now.Offset);
        await Earn(20);
        await Receive(0);
        // Two days back lie in the first week, and two days on in the second. Receipts of both
        // must still be known after the clock has run backwards.
        foreach (int days in (int[])[-2, 2])
        {
            Time.Now += TimeSpan.FromDays(days);
            await SignIn();
            Assert.Empty(await Receive(0));
        }
    }

    [Fact]
    public async Task A_player_who_travels_west_has_the_pass_until_her_own_midnight()
    {
        await Earn(20);
        // The week is over by the old zone, but UTC is nine hours behind it. If the last minute is
        // 23:59, the clock shows 01:59 before the change of zone and 16:59 on the last day after
        // it.
        Time.Now = new DateTimeOffset(Arrange(call => call.RunOf(Calendar.Week)).LastMinute, Time.Now.Offset).AddHours(2);
        Time.Zone = TimeZoneInfo.Utc;
        await SignIn();
        await Ask<HomeDataRepository>(ApiName.HomeData);
        Assert.Equal(Sum(Row(1)[0]), await Receive(0));
    }
}
