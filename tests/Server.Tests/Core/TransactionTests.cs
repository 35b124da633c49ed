using VEM.Network.Domain;
using Xunit;

namespace VEM.Server.Tests;

/// <summary>Tests that a request is saved as a whole or not at all, and that only one game can use a world.</summary>
public sealed class TransactionTests : ServerTestBase
{
    /// <summary>An endpoint that the client never calls, so that the test can use it.</summary>
    const ApiName Spare = ApiName.ReadAdv;

    readonly Scripted feature = new();

    sealed class Scripted : IEndpoints, IEnvelopePart
    {
        public Action<Call> Work { get; set; } = _ => { };
        public Action<Call> WhileAnswering { get; set; } = _ => { };

        public void Add(EndpointTable table) => table.On(Spare, call => Work(call));

        public void Fill(Call call, CommonRepository envelope) => WhileAnswering(call);
    }

    protected override ServerOptions Change(ServerOptions options) => options with { Extras = [feature] };

    int[] Coins() => [.. Server.World.Accounts.All.Select(player => Server.Arrange(player, call => call.Held(ItemTable.Coin)))];

    [Theory]
    [InlineData("refusal", Refusal.NoticeOnly)]
    [InlineData("crash", Refusal.Plain)]
    [InlineData("crash in the answer", Refusal.Plain)]
    [InlineData("", 1000)]
    public async Task Two_accounts_change_together_or_not_at_all(string failure, int code)
    {
        await SignIn(7);
        Player other = Server.AddAccount(8);
        int[] before = Coins();
        ExpectsCrash = failure.StartsWith("crash");
        feature.Work = call =>
        {
            call.Pay(Reward.Coins(100));
            call.For(other).Grant(Reward.Coins(100));
            if (failure == "crash in the answer")
                feature.WhileAnswering = _ => throw new InvalidOperationException();
            else if (failure.Length > 0)
                throw failure == "crash" ? new InvalidOperationException() : Refusal.Notice("いいえ");
        };
        await Ask<EmptyRepository>(Spare);
        Assert.Equal((code, ExpectsCrash), (Envelope.code, Server.Faults.Count > 0));

        int[] expected = code == 1000 ? [before[0] - 100, before[1] + 100] : before;
        Assert.Equal(expected, Coins());
        await Restart();
        Assert.Equal(expected, Coins());
    }

    [Fact]
    public async Task A_sign_in_that_fails_makes_no_account_and_ends_no_other_sign_in()
    {
        await SignIn(7);
        ExpectsCrash = true;
        feature.WhileAnswering = _ => throw new InvalidOperationException();
        foreach (int person in new[] { 7, 8 })
            await Ask<GameTokenRepository>(ApiName.GameToke, new GameTokenRequest { platform_viewer_id = person });
        Assert.Equal([Player], Server.World.Accounts.All);
    }

    [Fact]
    public async Task A_world_that_is_played_in_opens_for_no_second_game()
    {
        await SignIn();
        await Assert.ThrowsAsync<IOException>(() => GameServer.Start(Server.World.Options));
        Arrange(call => call.Grant(Reward.Coins(1)));
        int[] coins = Coins();
        await Restart();
        Assert.Equal(coins, Coins());
    }

    [Fact]
    public async Task A_server_that_could_not_start_leaves_its_world_for_the_next_try()
    {
        ServerOptions options = Server.World.Options with { WorldFile = WorldFile + ".other" };
        int taken = new Uri(Server.Address).Port;
        await Assert.ThrowsAsync<IOException>(() => GameServer.Start(options with { Port = taken }));
        await using GameServer next = await GameServer.Start(options);
        Assert.Empty(next.World.Accounts.All);
    }

    [Fact]
    public async Task The_file_holds_no_token()
    {
        await SignIn();
        await Restart(meanwhile: () =>
        {
            string bytes = File.ReadAllText(WorldFile, System.Text.Encoding.Latin1);
            Assert.Contains("TokenHash", bytes);
            Assert.DoesNotContain(AccessToken, bytes);
            Assert.DoesNotContain(GameToken, bytes);
        });
    }

    [Theory]
    [InlineData("""{"enc":1}""")]
    [InlineData("""{"enc":null}""")]
    [InlineData("""{"enc":"\ud800"}""")]
    [InlineData("""{"enc":"not masked"}""")]
    [InlineData("[]")]
    [InlineData("null")]
    [InlineData("")]
    public async Task A_body_that_cannot_be_read_is_a_plain_refusal_everywhere(string body)
    {
        await SignIn();
        foreach (ApiName name in ApiDictionary.All.Where(name => !ApiDictionary.IsPage(name)).Except(Server.Missing))
        {
            await Send(name, body);
            Assert.Equal((name, Refusal.Plain, "通信内容を読み取れませんでした。"), (name, Envelope.code, Envelope.error_msg));
        }
    }

#if DEBUG
    [Fact]
    public void An_endpoint_with_the_wrong_records_is_found_out()
    {
        EndpointRecords.Check(ApiName.HomeData, typeof(RequestBase), typeof(HomeDataRepository));
        Assert.Throws<InvalidOperationException>(() =>
            EndpointRecords.Check(ApiName.HomeData, typeof(RequestBase), typeof(EmptyRepository))
        );
        Assert.Throws<InvalidOperationException>(() =>
            EndpointRecords.Check(ApiName.Serialcode, typeof(RequestBase), typeof(SerialcodeRepository))
        );
        Assert.Throws<InvalidOperationException>(() => EndpointRecords.CheckResult(ApiName.HomeData, typeof(RequestBase), result: null));
    }
#endif
}
