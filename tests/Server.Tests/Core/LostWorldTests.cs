using System.Buffers.Binary;
using System.Text;
using VEM.Network.Domain;
using Xunit;

namespace VEM.Server.Tests;

/// <summary>
/// Tests of damage that a world's files suffer outside the game. The player may lose one day at most, and must be told about it.
/// </summary>
public sealed class LostWorldTests : ServerTestBase
{
    string Copy => WorldFile + ".bak";
    string Aside => WorldFile + ".unreadable-1";

    /// <summary>Plays on two days. The backup copy contains only the first one.</summary>
    async Task PlayOnTwoDays()
    {
        await SignIn();
        Arrange(call => call.Grant(Reward.Coins(10)));
        await Restart();
        Arrange(call => call.Grant(Reward.Coins(1)));
    }

    int Coins => Server.Arrange(Server.World.Accounts.All.Single(), call => call.Held(ItemTable.Coin));

    static void Garble(string file) => File.WriteAllText(file, new string('x', 5000));

    /// <summary>Clears each block of the disk that contains this text: SQLite may have left old copies of it in unused places.</summary>
    static void LoseBlocks(string file, string text)
    {
        const int Size = 512;
        byte[] all = File.ReadAllBytes(file);
        for (int place; (place = all.AsSpan().IndexOf(Encoding.ASCII.GetBytes(text))) >= 0; )
            Array.Clear(all, place / Size * Size, Size);
        File.WriteAllBytes(file, all);
    }

    /// <summary>Clears the page that lists the unused ones, as a played world has them.</summary>
    static void LoseUnusedPage(string file)
    {
        const int FirstUnused = 32;
        const int Size = 4096;
        KeptWorld.Query(file, "INSERT INTO document VALUES (1, 'long', hex(zeroblob(50000))); DELETE FROM document WHERE name = 'long'");
        byte[] all = File.ReadAllBytes(file);
        Array.Clear(all, (BinaryPrimitives.ReadInt32BigEndian(all.AsSpan(FirstUnused)) - 1) * Size, Size);
        File.WriteAllBytes(file, all);
    }

    [Theory]
    [InlineData("damaged")]
    [InlineData("damaged within a text")]
    [InlineData("damaged where a document begins")]
    [InlineData("damaged in an unused page")]
    [InlineData("damaged in an unused page, and a document is missing")]
    [InlineData("gone")]
    [InlineData("empty")]
    public async Task Play_goes_on_from_the_copy_when_the_file_is(string state)
    {
        await PlayOnTwoDays();
        // If all documents can still be read, the copy is a new one.
        bool isComplete = state == "damaged in an unused page";
        int coins = Coins - (isComplete ? 0 : 1);
        DateTime made = DateTime.Today.AddDays(-40).AddHours(8.5);

        await Restart(meanwhile: () =>
        {
            File.SetLastWriteTime(Copy, made);
            if (state.EndsWith("missing"))
                KeptWorld.Query(WorldFile, "DELETE FROM document WHERE name = 'bag'");
            if (state == "damaged")
                Garble(WorldFile);
            else if (state == "damaged within a text")
                KeptWorld.Query(WorldFile, "UPDATE document SET text = replace(text, ':', char(1)) WHERE name = 'bag'");
            else if (state == "damaged where a document begins")
                LoseBlocks(WorldFile, "accounts{");
            else if (state.StartsWith("damaged in an unused page"))
                LoseUnusedPage(WorldFile);
            else
                File.WriteAllText(WorldFile, "");
            if (state == "gone")
                File.Delete(WorldFile);
        });
        // Restart before the message is read: it must still be shown.
        await Restart();

        await Ask<GameTokenRepository>(ApiName.GameToke, new GameTokenRequest { platform_viewer_id = 7 });
        Assert.Contains("コピーから再開", Envelope.error_msg);
        Assert.Equal(!isComplete, Envelope.error_msg.Contains($"{made.Month}月{made.Day}日 8:30 まで"));
        await SignIn();
        Assert.Equal((1000, coins, state.StartsWith("damaged")), (Envelope.code, Coins, File.Exists(Aside)));
        await Restart();
        await SignIn();
        Assert.Equal(1000, Envelope.code);
    }

    [Fact]
    public async Task A_damaged_file_stays_in_place_until_its_documents_can_be_copied()
    {
        await PlayOnTwoDays();
        int coins = Coins;
        await Restart(meanwhile: () =>
        {
            LoseUnusedPage(WorldFile);
            string obstacle = Copy + ".new";
            Directory.CreateDirectory(obstacle);
            Assert.Throws<UnauthorizedAccessException>(() => new World(Server.World.Options));
            Directory.Delete(obstacle);
        });
        await SignIn();
        Assert.Equal(coins, Coins);
    }

    [Fact]
    public async Task A_damaged_file_does_not_replace_the_copy_by_documents_that_cannot_be_read()
    {
        await PlayOnTwoDays();
        int coins = Coins;
        await Restart(meanwhile: () =>
        {
            KeptWorld.Query(WorldFile, "UPDATE document SET text = json_set(text, '$.Lasting', 'later') WHERE name = 'bag'");
            LoseUnusedPage(WorldFile);
            Assert.Throws<UnplayableWorldException>(() => new World(Server.World.Options));
            // The message advises the player to move the file away.
            File.Delete(WorldFile);
        });
        await SignIn();
        Assert.Equal(coins - 1, Coins);
    }

    [Fact]
    public async Task The_first_day_has_a_copy_too()
    {
        await SignIn();
        Arrange(call => call.Grant(Reward.Coins(10)));
        int coins = Coins;
        await Restart(meanwhile: () => Garble(WorldFile));
        await SignIn();
        Assert.Equal(coins, Coins);
    }

    [Fact]
    public void A_look_ahead_before_the_first_day_leaves_no_empty_copy()
    {
        string original = WorldFile + ".new";
        using (new World(Server.World.Options with { WorldFile = WorldFile + ".ahead", Original = original })) { }
        Assert.False(File.Exists(original + ".bak"));
    }

    [Fact]
    public async Task A_new_world_begins_when_the_copy_is_damaged_too()
    {
        await PlayOnTwoDays();
        await Restart(meanwhile: () => Array.ForEach([WorldFile, Copy], Garble));

        await Ask<GameTokenRepository>(ApiName.GameToke, new GameTokenRequest { platform_viewer_id = 7 });
        Assert.Contains("新しいデータ", Envelope.error_msg);
        Assert.Empty(Server.World.Accounts.All);
        Assert.True(File.Exists(WorldFile + ".unreadable-2"));
    }

    [Theory]
    [InlineData("PRAGMA user_version = 99", "新しいバージョン")]
    [InlineData("PRAGMA user_version = 0", "このゲームのデータではありません")]
    [InlineData("UPDATE document SET text = json_set(text, '$.Lasting', 'later') WHERE name = 'bag'", "読めない")]
    public async Task A_world_that_only_another_version_can_read_stays_where_it_is(string change, string told)
    {
        await PlayOnTwoDays();
        await Restart(meanwhile: () =>
        {
            byte[] own = File.ReadAllBytes(WorldFile);
            KeptWorld.Query(WorldFile, change);
            byte[] before = File.ReadAllBytes(WorldFile);

            var error = Assert.Throws<UnplayableWorldException>(() => new World(Server.World.Options));

            Assert.Contains(told, error.Message);
            Assert.Equal(before, File.ReadAllBytes(WorldFile));
            Assert.False(File.Exists(Aside));
            File.WriteAllBytes(WorldFile, own);
        });
    }

    [Fact]
    public async Task The_only_account_is_given_to_a_player_without_one()
    {
        await SignIn(7);
        Server.SetLocalPlayer(8, inherits: true);
        await SignIn(8);
        Player first = Assert.Single(Server.World.Accounts.All);

        Server.AddAccount(9);
        Server.SetLocalPlayer(10, inherits: true);
        await SignIn(10);
        Assert.Equal((3, false), (Server.World.Accounts.All.Count, Player == first));
    }

    [Fact]
    public void A_copy_that_was_made_during_play_is_not_mixed_with_a_later_log()
    {
        string played = WorldFile + ".played";
        string copy = WorldFile + ".copy";
        using (var game = new WorldFile(played, 1))
        {
            game.BeginLog();
            for (int owner = 1; owner <= 3; owner++)
            {
                game.Write(owner, "bag", $"\"{new string('x', 10_000 * owner)}\"");
                if (owner == 1)
                {
                    game.Fold();
                    File.Copy(played, copy);
                }
                else if (owner == 2)
                {
                    game.Fold();
                }
            }
            // Copy the files as a killed game leaves them.
            File.Copy(played, played + "2");
            File.Copy(played + "-wal", played + "2-wal");
            File.Copy(played + "-wal", copy + "-wal");
        }
        Assert.Equal(3, Count(played + "2"));
        Assert.Equal(1, Count(copy));
        Assert.True(File.Exists(copy + ".unreadable-1-wal"));

        static int Count(string path)
        {
            using var world = new WorldFile(path, 1);
            return world.ReadAll().Count();
        }
    }

    [Fact]
    public async Task A_loss_that_is_found_by_a_look_ahead_is_told_in_both_worlds()
    {
        await PlayOnTwoDays();
        ServerOptions ahead = Server.World.Options with { WorldFile = WorldFile + ".ahead", Original = WorldFile };
        await Restart(meanwhile: () =>
        {
            Garble(WorldFile);
            using var world = new World(ahead);
            Assert.NotNull(world.Transact(world.TakeNewsOfLoss));
        });
        await Ask<GameTokenRepository>(ApiName.GameToke, new GameTokenRequest { platform_viewer_id = 7 });
        Assert.Contains("コピーから再開", Envelope.error_msg);
    }

    [Fact]
    public async Task A_look_ahead_leaves_the_world_as_it_was()
    {
        await SignIn();
        int coins = Coins;
        ServerOptions ahead = Server.World.Options with { WorldFile = WorldFile + ".ahead", Original = WorldFile };
        await Restart(meanwhile: () =>
        {
            for (int look = 0; look < 2; look++)
            {
                using var world = new World(ahead);
                Player player = world.Accounts.All.Single();
                Assert.Equal(coins, world.Transact(() => world.CallOf(player).Held(ItemTable.Coin)));
                world.Transact(() => world.CallOf(player).Grant(Reward.Coins(5)));
            }
        });
        Assert.Equal(coins, Coins);
    }
}
