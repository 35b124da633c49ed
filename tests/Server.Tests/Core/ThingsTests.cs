using Xunit;

namespace VEM.Server.Tests;

/// <summary>Tests of giving, paying and describing things.</summary>
public sealed class ThingsTests : ServerTestBase
{
    const int Bread = 22001;

    readonly Ear ear = new();

    sealed class Ear : IDeedListener
    {
        public List<Deed> Heard { get; } = [];

        public void Hear(Call call, Deed deed) => Heard.Add(deed);
    }

    protected override ServerOptions Change(ServerOptions options) => options with { Start = Start.New, Extras = [ear] };

    /// <summary>
    /// Reads a list of rewards. "again 1001001 x2" is what a player receives for two further copies of a character, and "again 1001001 -2"
    /// is two pieces less than for one copy.
    /// </summary>
    static Reward[] Read(string rewards) =>
        [.. rewards.Split(", ", StringSplitOptions.RemoveEmptyEntries).Select(text => Reward.Parse(text) ?? Again(text))];

    static Reward Again(string text)
    {
        string[] words = text.Split(' ');
        Reward one = CharacterTable.Find(int.Parse(words[1])) is { } who
            ? Reward.Item(who.Piece, CharacterGrowth.Values.PiecesForASecond[who.Rarity])
            : SisterGrowth.Values.ForASecond;
        return words.ElementAtOrDefault(2) switch
        {
            null => one,
            ['x', .. var times] => one.Times(int.Parse(times)),
            var less => one with { Count = one.Count + int.Parse(less) },
        };
    }

    IEnumerable<Reward> Box => Player.Get<PresentBook>().Waiting.Select(present => present.Reward);

    [Theory]
    [InlineData("", "item 10001 x2", "item 10001 x2", "")]
    [InlineData("", "equipment 10001 x2", "equipment 10001 x2", "")]
    [InlineData("item 22001 x99990", "item 22001 x20", "item 22001 x9", "item 22001 x11")]
    [InlineData("item 22001 x99999", "item 22001 x999999999", "", "item 22001 x999999999")]
    [InlineData("equipment 12001 x97", "equipment 10002 x3, equipment 20002", "equipment 10002, equipment 20002", "equipment 10002 x2")]
    [InlineData("", "character 1001001", "again 1001001", "")]
    [InlineData("", "character 1004001 x3", "character 1004001, again 1004001 x2", "")]
    [InlineData("", "character 1004001, character 1004001", "character 1004001, again 1004001", "")]
    [InlineData("item 31001 x99997", "character 1001001", "item 31001 x2", "again 1001001 -2")]
    [InlineData("", "sister 2001001, sister 2002001", "again 2001001, sister 2002001", "")]
    [InlineData("", "frame 1, frame 2", "item 2001 x10000, frame 2", "")]
    public async Task A_grant_loses_nothing(string before, string given, string received, string boxed)
    {
        await SignIn();
        Arrange(call => call.Grant(Read(before)));
        int[] held = Arrange(call => Read(received).Select(call.Held).ToArray());
        Reward[] waiting = [.. Box];
        Assert.Equal(boxed == "", Arrange(call => Read(given).All(call.Fits)));

        Receipt receipt = Arrange(call => call.Grant(Read(given)));
        await Restart();
        Assert.Equal(Read(received), receipt.Received);
        Assert.Equal(
            Read(received).Select((thing, i) => held[i] + thing.Count),
            Arrange(call => Read(received).Select(call.Held).ToArray())
        );
        Assert.Equal([.. waiting, .. Read(boxed)], Box);
    }

    [Theory]
    [InlineData("item 1001 x200", 100, 50)]
    [InlineData("item 1001 x320", 0, 30)]
    [InlineData("item 1002 x50", 300, 0)]
    [InlineData("item 1001 x320, item 1002 x30", 0, 0)]
    [InlineData("item 1001 x200, item 1001 x150", 0, 0)]
    [InlineData("item 1001 x351", null, null)]
    [InlineData("item 1002 x51", null, null)]
    [InlineData("item 1001 x320, item 1002 x31", null, null)]
    [InlineData("item 1001 x10, item 22001", null, null)]
    [InlineData("item 1001 x10, stamina x999", null, null)]
    [InlineData("item 1001 x999999999, item 1001 x999999999, item 1001 x999999999", null, null)]
    public async Task Prices_are_paid_whole_and_with_free_stones_first(string price, int? free, int? paid)
    {
        await SignIn();
        Arrange(call =>
        {
            call.Grant(Reward.PaidStones(50));
            Exception? refusal = Record.Exception(() => call.Pay(Read(price)));
            Assert.Equal(free is null, refusal is Refusal { Code: Refusal.NoticeOnly });
            Assert.Equal((free ?? 300, paid ?? 50), (call.Held(ItemTable.Stone), call.Held(ItemTable.PaidStone)));
        });
    }

    [Fact]
    public async Task Counts_from_a_request_cannot_turn_a_price_into_a_gift()
    {
        await SignIn();
        Assert.Throws<Refusal>(() => Arrange(call => call.Pay(Reward.Coins(-1))));
        Assert.Throws<Refusal>(() => Reward.Coins(10_000).Times(-1));
        Assert.Throws<Refusal>(() => Reward.Coins(10_000).Times(429_497));
    }

    [Fact]
    public async Task Items_that_end_are_spent_first_and_take_no_others_with_them()
    {
        await SignIn();
        Arrange(call =>
        {
            call.Grant(
                Reward.Item(Bread, 10),
                Reward.Item(Bread, 5) with
                {
                    Until = call.AfterDays(3),
                },
                Reward.Item(Bread, 4) with
                {
                    Until = call.AfterDays(1),
                }
            );
            call.Pay(Reward.Item(Bread, 3));
        });
        await Restart();
        Time.Now = new DateTimeOffset(2026, 4, 1, 23, 59, 59, TimeSpan.FromHours(9));
        Assert.Equal(16, Held(Bread));
        Time.Now += TimeSpan.FromSeconds(1);
        Assert.Equal(15, Held(Bread));
        Assert.False(Arrange(call => call.CanPay(Reward.Item(Bread, 16))));
        Arrange(call => call.Pay(Reward.Item(Bread, 7)));
        Time.Now += TimeSpan.FromDays(9);
        Assert.Equal(8, Held(Bread));
    }

    [Fact]
    public async Task A_refund_makes_no_item_lasting_and_no_paid_stone_free()
    {
        await SignIn();
        Arrange(call =>
        {
            call.Grant(Reward.PaidStones(50), Reward.Item(Bread, 2), Reward.Item(Bread, 4) with { Until = call.AfterDays(1) });
            call.Grant(call.Pay(Reward.Stones(320), Reward.Item(Bread, 5)));
        });
        Assert.Equal(6, Held(Bread));
        Time.Now += TimeSpan.FromDays(1);
        Assert.Equal((2, 300, 50), (Held(Bread), Held(ItemTable.Stone), Held(ItemTable.PaidStone)));
    }

    [Fact]
    public async Task The_same_id_is_another_thing_in_another_kind()
    {
        await SignIn();
        Description[] things = Arrange(call => Read("item 10001, equipment 10001").Select(call.Describe).ToArray());
        Assert.Equal(
            [(ItemTable.Get(10001).Name, 3, null), (EquipmentTable.Get(10001).Name, 1, (int?)1)],
            things.Select(thing => (thing.Name, thing.Held, thing.Equipment?.equip_part))
        );
    }

    [Fact]
    public async Task Listeners_hear_what_a_player_does_but_not_how_the_account_was_made()
    {
        await SignIn();
        Assert.Empty(ear.Heard);
        Arrange(call =>
        {
            call.Pay(Reward.Stamina(6), Reward.Coins(0));
            call.Grant(Reward.Character(1001001));
            call.GiveExp(call.Player.Get<ProfileBook>().NextExp);
        });
        Assert.Equal(
            [
                new(DeedKind.StaminaSpent, 0, 6),
                new(DeedKind.ItemGained, 31001, CharacterGrowth.Values.PiecesForASecond[1]),
                new Deed(DeedKind.RankReached, 2, 1),
            ],
            ear.Heard
        );
        await Restart();
        Assert.Equal(6, Player.Get<DeedBook>().Of(DeedKind.StaminaSpent));
    }
}
