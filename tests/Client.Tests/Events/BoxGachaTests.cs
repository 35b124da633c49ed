using System.Text.Json.Nodes;
using VEM.Server;

namespace VEM.Tests;

public sealed class BoxGachaTests : SortieSceneTestBase
{
    readonly int running;
    readonly int item;

    public BoxGachaTests() => (running, item) = play.Arrange(call => (call.MainQuestBox()!.Id, call.MainQuestBox()!.Items[0]));

    static BoxTable Table => BoxTable.Values;

    int Held => play.Arrange(call => call.Held(item));

    /// <summary>Returns the number of prizes in a full box. The first box is 0.</summary>
    int SizeOf(int box) => Table.Fillings[box].Concat(Table.Featured[running].ElementAtOrDefault(box) ?? []).Sum(prize => prize.Stock);

    string Full(int box) => $"{SizeOf(box)} / {SizeOf(box)}";

    BoxGachaResultIconView[] Icons => [.. play.Find<BoxPrizeGridView>()!.Object.GetAllInChildren<BoxGachaResultIconView>()];

    void Visit(int quest)
    {
        play.Arrange(call => call.VisitEvent(quest).Know());
        play.OpenEvent(quest);
    }

    /// <param name="hurry">The name or text of the object to tap while the prizes are revealed.</param>
    void PullMany(string hurry)
    {
        play.Tap("pullMultipleBtn");
        play.WaitFor("skipBtn");
        play.Tap(hurry);
        play.WaitFor("トップへ戻る");
    }

    [Theory]
    [InlineData(100, "10 30 50 10")]
    [InlineData(25, "10 25 10 25")]
    [InlineData(10, "10 10 10 10")]
    [InlineData(5, "5 5 5 5")]
    [InlineData(0, "1 1 1 1")]
    public void The_multiple_pulls_are_cut_down_to_the_stock(int stock, string counts)
    {
        BoxGachaTradeListEntity[] table =
        [
            .. new[] { 1, 10, 30, 50 }.Select(count => new BoxGachaTradeListEntity { exec_count = count, cost_count = count * 7 }),
        ];
        var pulls = new BoxPulls(table, stock, new() { item_count = 1000 });
        BoxPull[] offered = [pulls.Multiple, pulls.Step(1).Multiple, pulls.Step(1).Multiple, pulls.Step(1).Multiple];
        Assert.Equal(counts, string.Join(' ', offered.Select(pull => pull.Count)));
        Assert.All(offered, pull => Assert.Equal((pull.Count * 7, stock > 0), (pull.Cost, pulls.Allows(pull))));
    }

    [Theory]
    [InlineData(7, 3)]
    [InlineData(210, 30)]
    [InlineData(349, 30)]
    [InlineData(1000, 50)]
    public void The_top_offers_the_largest_pull_that_can_be_paid(int held, int count)
    {
        BoxGachaTradeListEntity[] table =
        [
            .. new[] { 1, 3, 30, 50 }.Select(each => new BoxGachaTradeListEntity { exec_count = each, cost_count = each * 7 }),
        ];
        var pulls = new BoxPulls(table, stock: 100, new() { item_count = held });
        pulls.ChooseLargestPayable();
        Assert.Equal(count, pulls.Multiple.Count);
    }

    [Fact]
    public void A_box_is_pulled_empty_and_left_for_the_next()
    {
        int before = Held;
        Visit(running);
        Assert.Equal((true, false), (CanPress("pullOneBtn"), CanPress("nextBox")));
        play.Tap("pullOneBtn");
        play.WaitFor("トップへ戻る");
        PullMany(hurry: "skipPanel");
        play.Tap("multipleUp");
        play.WaitFor($"{SizeOf(0) - 1 - Table.Pulls[1]}回引く");
        PullMany(hurry: "skipBtn");
        Assert.False(play.Sees("pullOneBtn") || play.Sees("canGachaUpdate"));
        play.Back();
        play.WaitFor($"0 / {SizeOf(0)}");
        play.Tap("nextBox");
        play.Tap("いいえ");
        play.Tap("nextBox");
        play.Tap("はい");
        play.WaitFor(Full(1));
        Assert.Equal(before - SizeOf(0) * Table.Price, Held);
        play.Tap("multipleUp");
        Assert.False(CanPress("pullMultipleBtn"));

        play.Tap("boxChangeRight");
        Assert.Equal((true, false), (play.Sees("ボックス3"), CanPress("pullOneBtn")));
        play.Tap("現在のボックスへ");
        Assert.True(play.Sees("ボックス2") && CanPress("pullMultipleBtn"));
    }

    [Fact]
    public void A_single_pull_leaves_the_chosen_multiple()
    {
        Visit(running);
        play.Tap("multipleDown");
        string chosen = play.Texts.Last(text => text.EndsWith("回引く"));
        play.Tap("pullOneBtn");
        play.WaitFor("トップへ戻る");
        play.Tap("トップへ戻る");
        play.WaitFor(chosen);
    }

    [Fact]
    public void Clicks_that_hurry_a_reveal_pull_nothing_more()
    {
        Visit(running);
        play.Tap("pullOneBtn");
        play.WaitFor("トップへ戻る");
        Vector2 button = play.Find("pullMultipleBtn")!.Place.ToWorld(Vector2.Zero);
        int held = Held;
        play.Tap("pullMultipleBtn");
        int left = Held;
        Assert.True(left < held);
        for (double time = 0; time < 10; time += 0.1)
        {
            play.Host.Tap(button);
            play.Host.Run(0.1);
        }
        Assert.True(play.Sees("トップへ戻る"));
        Assert.Equal(left, Held);
    }

    [Fact]
    public void Back_from_a_drawn_character_nothing_is_drawn_again()
    {
        int before = Held;
        Reward guest = Reward.Character(Chitose);
        using var prize = new Swap<BoxPrize>(Table.Featured[running][0], 0, new(guest));
        play.Arrange(call => call.Grant(guest));
        Visit(running);
        PullMany(hurry: "skipBtn");
        Assert.True(play.Sees("convertPieceNotes"));
        var drawn = (BoxGachaEventExecRepository)RepositoryClient.Get(ApiName.BoxGachaEventExec)!;
        int place = Array.FindIndex(drawn.result.emission_list, prize => prize.reward_type == (int)RewardType.Chara);
        Icons[place].Object.Name = "her";
        play.Tap("her");
        Assert.False(play.Sees("トップへ戻る"));
        play.Back();
        Assert.True(play.Sees("トップへ戻る") && Icons.Length == SizeOf(0), play.Describe());
        Assert.Equal(before - SizeOf(0) * Table.Price, Held);
    }

    [Fact]
    public void The_back_key_ends_a_reveal_and_a_refused_pull_leaves_the_top_alive()
    {
        Visit(running);
        play.Tap("multipleDown");
        play.Tap("pullMultipleBtn");
        play.WaitFor("skipBtn");
        play.Back();
        play.WaitFor($"{Table.Pulls[1]} / {SizeOf(0)}");
        play.Arrange(call => call.Pay(Reward.Item(item, call.Held(item))));
        play.Tap("pullOneBtn");
        play.WaitFor($"{play.Arrange(call => call.Describe(Reward.Item(item)).Name)}が足りません。");
        play.Back();
        play.Tap("boxChangeLeft");
        play.WaitFor(Full(2));
    }

    [Fact]
    public void A_full_item_is_told_of_and_a_refused_update_keeps_the_box()
    {
        int prize = Table.Fillings[0].First(row => row is { Days: 0, Thing.Kind: RewardKind.Item }).Thing.Id;
        play.Arrange(call => call.Grant(Reward.Item(prize, ItemTable.Get(prize).Limit)));
        Visit(running);
        PullMany(hurry: "skipBtn");
        Assert.True(play.Sees("itemLimitNotes"));
        play.Back();
        var refusal = new Interference { Refusal = Refusal.Notice("いまは入れません") };
        play.Server.Interfere = name => name == ApiName.BoxGachaEventUpdate ? refusal : null;
        play.Tap("nextBox");
        play.Tap("はい");
        play.WaitFor("いまは入れません");
        play.Back();
        play.WaitFor($"0 / {SizeOf(0)}");
        play.Tap("boxChangeLeft");
        play.WaitFor(Full(2));
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_box_that_has_begun_anew_is_shown_before_it_is_drawn_from(bool isAtResult)
    {
        play.Arrange(call => call.Grant(Reward.Item(item, 1000)));
        Visit(running);
        play.Tap("multipleDown");
        PullMany(hurry: "skipBtn");
        if (!isAtResult)
            play.Tap("トップへ戻る");
        // Few prizes are left. Whoever taps on must not draw more from the full box.
        (int left, int offered) = (Held, Offered());
        play.Time.Advance(TimeSpan.FromDays(14));
        play.Tap("pullMultipleBtn");
        play.Back();
        play.WaitFor(Full(0));
        Assert.Equal(left, Held);
        Assert.InRange(Offered(), 1, Math.Max(offered, Table.Pulls[1]));

        int Offered() => int.Parse(play.Texts.Last(text => text.EndsWith("回引く"))[..^"回引く".Length]);
    }

    [Fact]
    public void A_skip_that_finds_the_box_ended_goes_back_to_the_plain_teams()
    {
        Open(chapter: 1, number: 1);
        JsonNode body = JsonNode.Parse(WireJson.Write(RepositoryClient.Envelope!))!;
        body["result"] = JsonNode.Parse(WireJson.Write(new BattleSkipRepository()))!["result"]!.DeepClone();
        var ended = new Interference { Body = BodyMask.Apply(body.ToJsonString(), play.Server.Masks.Request) };
        play.Server.Interfere = name => name == ApiName.BattleSkip ? ended : null;
        play.Tap("Skip");
        play.Tap("スキップ", near: "キャンセル");
        for (int taps = 0; taps < 60 && RepositoryClient.Get(ApiName.TeamList) is null; taps++)
        {
            play.Host.Run(0.5);
            if (play.Find<StageSkipRewardView>() is not null)
                play.Host.Tap(new Vector2(0, -320));
        }
        Assert.NotNull(RepositoryClient.Get(ApiName.TeamList));
        play.Settle();
        play.Tap("Start");
        Assert.Equal(StageId(1, 1), Battle.StageID);
    }

    [Fact]
    public void The_main_quest_brings_the_item_and_leads_back()
    {
        Visit(running);
        play.Tap("goToQuest");
        for (int backs = 0; backs < 4 && !play.Sees("goToQuest"); backs++)
            play.Back();
        play.WaitFor(Full(0));
        int before = Held;
        Open(chapter: 1, number: 1);
        Assert.NotNull(RepositoryClient.Get(ApiName.EventQuestTeamList));
        int plain = Detail.reward_list.drop.Single(drop => drop.reward_id == item).reward_count;
        Assert.Equal(Detail.cost_stamina * 4, plain);
        FightAndReturn();
        Assert.InRange(Held - before, plain + 1, plain * 3);
    }

    [Fact]
    public void A_boss_rush_and_its_box_lead_to_each_other_while_they_run()
    {
        GameEvent rush = play.Arrange(call => call.RunningEvents(EventKind.BossRush).First().Know().Event);
        Visit(rush.Box);
        play.Tap("goToBossRush");
        play.Tap("oracleBtn");
        play.WaitFor("goToBossRush");

        Visit(MainQuestBoxes.All.Single(box => box.Id != running).Id);
        Assert.Equal((false, false, true), (play.Sees("goToQuest"), play.Sees("goToBossRush"), CanPress("pullOneBtn")));
    }

    [Fact]
    public void No_row_of_taps_leaves_a_dead_box()
    {
        play.Arrange(call => call.Grant(Reward.Item(item, 9000)));
        Visit(running);
        new Walk(play, Presenter.Quest) { Elements = () => QuestEventType.BoxGachaEvent.WayInto(running) }.Take(taps: 300, proof: () =>
        {
            play.OpenEvent(running);
            play.Tap("boxChangeLeft");
            play.WaitFor("現在のボックスへ");
        });
    }
}
