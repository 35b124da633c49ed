using VEM.Network.Domain;
using Xunit;

namespace VEM.Server.Tests;

public sealed class GachaTests : ServerTestBase, IAsyncLifetime
{
    const int Standard = 1;
    const int StepUp = 2;
    const int Tickets = 3;
    const int Select = 4;
    const int Paid = 5;
    const int Fair = 6;
    const int Golden = 7;

    const int FreeDraw = 1;
    const int PaidTen = 2;
    const int Ten = 4;

    protected override ServerOptions Change(ServerOptions options) => options with { Start = Start.Seasoned, Seed = 5 };

    async Task IAsyncLifetime.InitializeAsync()
    {
        await InitializeAsync();
        await SignIn();
        foreach (int item in (int[])[ItemTable.PaidStone, ItemTable.Stone, 24001, 24002, 24003])
            Arrange(call => call.Pay(Reward.Item(item, call.Held(item))));
        Give(Reward.Stones(3000));
    }

    static GachaTrade TradeOf(int gacha, int trade) => GachaTable.Find(gacha)!.Trades.Single(each => each.Id == trade);

    void Give(params Reward[] things) => Arrange(call => call.Grant(things));

    async Task<GachaListResultEntity> List() => (await Ask<GachaListRepository>(ApiName.GachaList)).result;

    async Task<GachaDataEntity> Find(int gacha) => (await List()).gacha_list.Single(each => each.gacha_id == gacha);

    async Task<GachaExecutionResultEntity> Draw(int gacha, int trade) =>
        (
            await Ask<GachaExecutionRepository>(
                ApiName.GachaExecution,
                new GachaExecutionRequestEntity { gacha_id = gacha, trade_id = trade }
            )
        ).result;

    Task Choose(params int[] units) =>
        Ask<GachaSelectUnitSaveRepository>(
            ApiName.GachaSelectUnitSave,
            new GachaSelectSaveRequest { gacha_id = Select, unit_id_list = units }
        );

    async Task<GachaRateStepEntity[]> Rates(int gacha) =>
        (await Ask<GachaRateRepository>(ApiName.GachaRate, new GachaRateRequestEntity { gacha_id = gacha })).result.rate_list;

    async Task AssertRefused(int gacha, int trade)
    {
        int stones = Held(ItemTable.Stone);
        await Draw(gacha, trade);
        Assert.Equal((Refusal.NoticeOnly, stones), (Envelope.code, Held(ItemTable.Stone)));
    }

    int[] Owned() => Arrange(call => call.Player.Get<CharacterBook>().Characters.Select(each => each.Id).ToArray());

    [Fact]
    public async Task A_draw_of_ten_agrees_with_stones_points_roster_and_history()
    {
        HashSet<int> owned = [.. Owned()];
        // Leave the player 500 free stones too few, so that paid ones must make up the difference.
        Arrange(call => call.Pay(Reward.Stones(Held(ItemTable.Stone) - TradeOf(Standard, Ten).Price.Count + 500)));
        Give(Reward.PaidStones(600));
        GachaExecutionResultEntity draw = await Draw(Standard, Ten);

        Assert.Equal([0, 100], draw.cost_item_list.Select(item => item.item_count));
        Assert.Equal((0, 10), (draw.gacha_point_data.before_gacha_point, draw.gacha_point_data.after_gacha_point));
        foreach (GachaEmissionEntity result in draw.emission_list)
            Assert.Equal(owned.Add(result.unit_id) ? (1, true) : (0, false), (result.is_new, result.item_illust_id == ""));
        Assert.Equal(owned.Order(), Owned().Order());
        Assert.Equal($"cut3_{draw.emission_list.Max(result => result.rarity)}.mp4", draw.gacha_movie_data.file_list[2]);
        Assert.Equal(Ten, Assert.Single(Assert.Single(draw.repeat_data).trade_list).trade_id);
        Assert.Empty(draw.gacha_stamp_card.stamp_list);
        GachaHistoryEntity told = (await Ask<GachaHistoryRepository>(ApiName.GachaHistory)).result.gacha_history_list[0];
        Assert.Equal(
            draw.emission_list.Select(result => result.character_name),
            told.emission_unit_list.Select(unit => unit.character_name)
        );
    }

    [Fact]
    public async Task A_clock_that_is_set_back_brings_no_new_draws()
    {
        Run next = Arrange(call => call.RunOf(GachaTable.Find(Paid)!.Period!).Next());
        Time.Now = new DateTimeOffset(next.FirstMinute, Time.Now.Offset);
        GachaTrade paid = TradeOf(Paid, 1);
        Give(paid.Price.Times(paid.Stock + 1));
        for (int draw = 0; draw < paid.Stock; draw++)
            await Draw(Paid, trade: 1);
        Time.Now -= TimeSpan.FromDays(2);
        await Draw(Paid, trade: 1);
        Assert.Equal((Refusal.NoticeOnly, paid.Price.Count), (Envelope.code, Held(ItemTable.PaidStone)));
    }

    [Fact]
    public async Task The_rates_shown_are_the_rates_drawn()
    {
        const int Rounds = 400;
        await Choose(1011001, 1006001);
        Give(TradeOf(Select, 2).Price.Times(Rounds));
        List<int>[] drawn =
        [
            [],
            [],
        ];
        for (int round = 0; round < Rounds; round++)
        {
            foreach (var (place, result) in (await Draw(Select, 2)).emission_list.Index())
                drawn[place / 9].Add(result.unit_id);
        }

        GachaStepByDetails[] bands = Assert.Single(await Rates(Select)).step_by_details;
        Assert.Equal([9, 10], bands.Select(band => band.count));
        foreach (var (band, results) in bands.Zip(drawn))
        foreach (GachaRateUnitList unit in band.count_by_details.SelectMany(block => block.unit_list))
        {
            double expected = results.Count * unit.rate / 100.0;
            Assert.InRange(
                results.Count(id => id == unit.unit_id),
                expected - 4 * Math.Sqrt(expected),
                expected + 4 * Math.Sqrt(expected) + 1
            );
        }
        Assert.Equal(100, (await Ask<GachaHistoryRepository>(ApiName.GachaHistory)).result.gacha_history_list.Length);
    }

    [Fact]
    public async Task Every_open_gacha_shows_whole_rates_and_its_page()
    {
        Give(Reward.Item(17003));
        await Choose(1004001, 1005001);
        foreach (GachaDataEntity gacha in (await List()).gacha_list)
        {
            foreach (GachaStepByDetails band in (await Rates(gacha.gacha_id)).SelectMany(step => step.step_by_details))
                Assert.Equal(100, band.count_by_details.Sum(block => block.rarity_rate), tolerance: 0.001);
            var detail = await Ask<GachaDetailRepository>(ApiName.GachaDetail, new GachaDetailRequestEntity { gacha_id = gacha.gacha_id });
            Assert.Contains(gacha.gacha_name, await Browser.GetStringAsync(detail.result.detail_url));
        }
    }

    [Fact]
    public async Task Every_gacha_has_a_page_with_its_name()
    {
        foreach (Gacha gacha in GachaTable.All.Where(gacha => gacha.Kind != GachaKind.Tutorial))
        {
            string file = $"World/Pages/gacha.{gacha.Id}.html";
            using HttpResponseMessage page = await Browser.GetAsync($"{Server.Address}/gacha/{gacha.Id}");
            Assert.True(page.IsSuccessStatusCode, $"{file}, the page of {gacha.Name}, is missing.");
            Assert.True((await page.Content.ReadAsStringAsync()).Contains(gacha.Name), $"{file} doesn't name {gacha.Name}.");
        }
    }

    [Theory]
    [InlineData(99, 1)]
    [InlineData(90001, 1)]
    [InlineData(Golden, 1)]
    [InlineData(StepUp, 2)]
    [InlineData(Select, 1)]
    [InlineData(Paid, 1)]
    [InlineData(Tickets, 9)]
    public Task What_is_not_offered_or_cannot_be_paid_is_refused(int gacha, int trade) => AssertRefused(gacha, trade);

    [Fact]
    public async Task The_free_draw_and_its_badge_come_back_at_midnight()
    {
        GachaExecutionResultEntity draw = await Draw(Standard, FreeDraw);
        Assert.Equal((0, 0), (draw.footer_gacha_data.gacha_badge, draw.repeat_data.Length));
        Assert.NotEqual("gacha_free", draw.footer_gacha_data.gacha_tooltip_file_name);
        await AssertRefused(Standard, FreeDraw);
        Time.Now += TimeSpan.FromHours(12);
        await SignIn();
        Assert.Equal("gacha_free", (await Draw(Standard, Ten)).footer_gacha_data.gacha_tooltip_file_name);
        Assert.Single((await Draw(Standard, FreeDraw)).emission_list);
    }

    [Fact]
    public async Task A_step_up_is_walked_once_in_each_run()
    {
        Assert.Equal(2, (await Draw(StepUp, 1)).repeat_data[0].now_step_count);
        Assert.NotEmpty((await Draw(StepUp, 2)).extra_list);
        GachaExecutionResultEntity last = await Draw(StepUp, 3);
        Assert.Equal((3, 0, -1), (last.emission_list[^1].rarity, last.repeat_data.Length, last.gacha_point_data.after_gacha_point));
        Give(Reward.Stones(1500));
        await AssertRefused(StepUp, 3);
        Time.Now += TimeSpan.FromDays(14);
        await SignIn();
        Assert.Equal(1, (await Find(StepUp)).now_step_count);
    }

    [Fact]
    public async Task Paid_draws_of_ten_fill_the_card_and_begin_it_again()
    {
        Reward last = StampCard.Find(GachaTable.Find(Standard)!.StampCard!.Value)!.Rewards[^1];
        int held = Arrange(call => call.Held(last));
        Give(TradeOf(Standard, PaidTen).Price.Times(11));
        List<int> stamps = [];
        for (int day = 0; day < 11; day++, Time.Now += TimeSpan.FromDays(1))
        {
            await SignIn();
            stamps.Add((await Draw(Standard, PaidTen)).gacha_stamp_card.stamp_count);
        }
        Assert.Equal([.. Enumerable.Range(1, 10), 1], stamps);
        Assert.Equal(held + last.Count, Arrange(call => call.Held(last)));
    }

    [Theory]
    [InlineData(1004001, 1004001)]
    [InlineData(1001001)]
    [InlineData(1004001, 1005001, 1011001)]
    public async Task A_wrong_choice_leaves_the_saved_one(params int[] units)
    {
        await Choose(1016001);
        await Choose(units);
        Assert.Equal(Refusal.NoticeOnly, Envelope.code);
        Assert.Equal(1016001, Assert.Single((await Find(Select)).select_unit_list).unit_id);
    }

    [Fact]
    public async Task When_runs_are_over_points_tickets_and_lots_become_items_and_that_is_told_once()
    {
        GachaTrade paid = TradeOf(Paid, 1);
        Give(paid.Price.Times(paid.Stock + 1), TradeOf(Select, 2).Price, TradeOf(Fair, 2).Price);
        await Choose(1004001, 1005001);
        await Draw(Select, 2);
        await Draw(Fair, 2);
        for (int stock = paid.Stock; stock > 0; stock--)
            await Draw(Paid, 1);
        await AssertRefused(Paid, 1);
        int drops = Held(25001);

        Time.Now += TimeSpan.FromDays(31);
        await SignIn();
        await Draw(Standard, FreeDraw);
        GachaListResultEntity list = await List();
        (Reward fromPoint, Reward fromTicket) = (GachaTable.Find(Select)!.Points!.Becomes!, GachaTable.Find(Paid)!.Ticket!.Becomes!);
        Assert.Equal(fromPoint.Times(10).Count, Assert.Single(list.change_gacha_point_popup_data).change_item_count);
        Assert.Equal(paid.Stock, Assert.Single(list.change_item_popup_data).have_count);
        Assert.Equal(
            (drops + fromPoint.Times(10).Count + fromTicket.Times(paid.Stock).Count, 0, 0, 0),
            (Held(25001), Held(24002), Held(24003), Held(24004))
        );
        Assert.Empty((await List()).change_item_popup_data);
        Assert.Empty((await Find(Select)).select_unit_list);
        Assert.Equal(paid.Stock, (await Find(Paid)).trade_list[0].remain_exec_count);
    }

    [Fact]
    public async Task The_tutorial_gives_only_its_last_draw_and_only_once()
    {
        Arrange(call => call.Player.Get<TutorialBook>().TutorialStep = 10);
        int drawsBefore = Draws();
        int[] before = Owned();
        Assert.Equal(91, Assert.Single((await List()).gacha_list).gacha_type);
        Assert.Empty(await Results(ApiName.TutorialGachaGet));
        await Results(ApiName.TutorialGachaExec);
        int[] last = await Results(ApiName.TutorialGachaExec);
        Assert.Equal(last, await Results(ApiName.TutorialGachaGet));
        Assert.Equal(before, Owned());

        await Ask<TutorialGachaFixRepository>(ApiName.TutorialGachaFix);
        Assert.Equal(last, await Results(ApiName.TutorialGachaExec));
        await Ask<TutorialGachaFixRepository>(ApiName.TutorialGachaFix);
        Assert.Equal(before.Union(last).Order(), Owned().Order());
        Assert.Equal(drawsBefore + 1, Draws());

        int Draws() => Arrange(call => call.Player.Get<GachaHistoryBook>().Entries.Count);

        async Task<int[]> Results(ApiName name) =>
            [.. (await Ask<GachaExecutionRepository>(name)).result.emission_list.Select(result => result.unit_id)];
    }

#if DEBUG
    [Fact]
    public async Task Without_the_switch_nobody_names_what_is_drawn()
    {
        await Ask<GachaExecutionRepository>(ApiName.DebugGachaExec, new GachaDebugExecutionRequestEntity { unit_id_list = [1016001] });
        Assert.DoesNotContain(1016001, Owned());
    }
#endif
}
