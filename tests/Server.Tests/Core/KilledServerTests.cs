using System.Diagnostics;
using VEM.Network.Domain;
using Xunit;
using Xunit.Abstractions;

namespace VEM.Server.Tests;

/// <summary>Tests of what remains when the server's process is killed.</summary>
public sealed class KilledServerTests(ITestOutputHelper output) : ServerTestBase
{
    const int Pack = 20001;
    const int Kills = 4;

    Process Launch() =>
        Process.Start(
            new ProcessStartInfo(
                Environment.GetEnvironmentVariable("DOTNET_HOST_PATH") ?? "dotnet",
                [typeof(KilledServer).Assembly.Location, WorldFile]
            )
            {
                RedirectStandardInput = true,
                RedirectStandardOutput = true,
            }
        )!;

    [Fact]
    public async Task What_was_answered_is_kept_and_what_was_under_way_is_whole_or_gone()
    {
        await SignIn();
        Arrange(call => call.Grant(Reward.Item(Pack, 50_000)));
        for (int kill = 0; kill < Kills; kill++)
        {
            var (packs, deeds) = (Held(Pack), Opened());
            int answered = 0;

            await RestartAfter(async () => answered = await OpenPacksUntilKilled());

            int opened = packs - Held(Pack);
            Assert.InRange(opened, answered, answered + 1);
            // The items and the count of opened packs are stored in two documents, which must agree.
            Assert.Equal(opened, Opened() - deeds);
        }
    }

    [Fact]
    public async Task After_the_next_start_the_file_alone_is_the_world()
    {
        await SignIn();
        Arrange(call => call.Grant(Reward.Item(Pack, 50_000)));
        string copy = WorldFile + ".copy";

        await RestartAfter(async () => await OpenPacksUntilKilled());
        File.Copy(WorldFile, copy);

        using var world = new World(Server.World.Options with { WorldFile = copy });
        Assert.Equal(Held(Pack), world.Transact(() => world.CallOf(Player).Held(Pack)));
    }

    /// <summary>
    /// A player may try the game on a new computer, and then copy the old world there. What the first game has left must not get into the
    /// copied world.
    /// </summary>
    [Fact]
    public async Task What_a_killed_game_has_left_is_not_mixed_into_another_world()
    {
        await SignIn();
        Arrange(call => call.Grant(Reward.Item(Pack, 50_000)));
        int packs = Held(Pack);
        await RestartAfter(async () =>
        {
            File.Move(WorldFile, WorldFile + ".old");
            File.Delete(WorldFile + ".bak");
            using (Process newcomers = Launch())
            {
                OtherAddress = await newcomers.StandardOutput.ReadLineAsync();
                newcomers.Kill();
                await newcomers.WaitForExitAsync();
            }
            Assert.True(new FileInfo(WorldFile + "-wal").Length > 0);
            File.Move(WorldFile + ".old", WorldFile, overwrite: true);
        });
        OtherAddress = null;
        await SignIn();
        Assert.Equal(packs, Held(Pack));
    }

    long Opened() => Arrange(call => call.Player.Get<DeedBook>().Of(DeedKind.PackOpened));

    async Task<int> OpenPacksUntilKilled()
    {
        using Process server = Launch();
        OtherAddress = await server.StandardOutput.ReadLineAsync();
        await OpenOne();
        int answered = 1;
        int life = Random.Shared.Next(20, 200);
        output.WriteLine($"Killed {life} ms after its first answer.");
        using var ended = new CancellationTokenSource();
        Task killing = Kill();
        try
        {
            for (; ; answered++)
                await OpenOne(ended.Token);
        }
        catch (Exception lost) when (lost is HttpRequestException or OperationCanceledException)
        {
            await killing;
            return answered;
        }

        async Task Kill()
        {
            await Task.Delay(life);
            server.Kill();
            await server.WaitForExitAsync();
            // Wine sometimes keeps a killed process's connection open, and the request would wait for its answer until the timeout.
            await ended.CancelAsync();
        }
    }

    async Task OpenOne(CancellationToken cancel = default)
    {
        var request = new UseGroupItemRequest { item_id = Pack, use_count = 1 };
        await Ask<UseGroupItemRepository>(ApiName.UseGroupItem, request, cancel);
        Assert.Equal(1000, Envelope.code);
    }

    [Theory]
    [InlineData("")]
    [InlineData("-wal")]
    public async Task A_world_whose_making_was_cut_short_is_not_taken_for_a_damaged_one(string lastFile)
    {
        await RestartAfter(async () =>
        {
            File.Delete(WorldFile);
            File.Delete(WorldFile + ".bak");
            using Process server = Launch();
            while (!File.Exists(WorldFile + lastFile) && !server.HasExited)
                await Task.Delay(1);
            server.Kill();
            await server.WaitForExitAsync();
        });

        await SignIn();
        Assert.Equal((1000, false), (Envelope.code, File.Exists($"{WorldFile}.unreadable-1")));
    }
}
