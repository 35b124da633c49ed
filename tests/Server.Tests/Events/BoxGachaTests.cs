using VEM.Network.Domain;
using Xunit;

namespace VEM.Server.Tests;

public sealed class BoxGachaTests : EventTestBase
{
    const int Toys = 500004;
    const int Key = 26501;

    async Task<BoxGachaEventTopEntity> Top(ApiName endpoint = ApiName.BoxGachaEventTop, int quest = Toys) =>
        (await Ask<BoxGachaEventTopRepository>(endpoint, new BoxGachaEventRequestEntity { quest_id = quest })).result;

    async Task<BoxGachaEventExecEntity> Pull(int count) =>
        (
            await Ask<BoxGachaEventExecRepository>(
                ApiName.BoxGachaEventExec,
                new BoxGachaEventExecRequest { quest_id = Toys, exec_count = count }
            )
        ).result;

    void Hold(int keys) =>
        Arrange(call =>
        {
            call.Pay(Reward.Item(Key, call.Held(Key)));
            call.Grant(Reward.Item(Key, keys));
        });

    [Fact]
    public async Task Every_box_can_be_shown_and_names_the_rush_that_feeds_it()
    {
        await SignIn();
        foreach (GameEvent of in EventTable.Of(EventKind.Box))
        {
            BoxGachaEventTopEntity top = await Top(quest: of.Id);
            Assert.Equal([40, 100, 200], top.gift_list.Select(box => box.total_max_stock_count));
            Assert.Equal([3, 3, 0], top.gift_list.Select(box => box.stock_list.Sum(prize => prize.feature_flg)));
            Assert.All(top.gift_list.SelectMany(box => box.stock_list), prize => Assert.InRange(prize.reward_type, 1, 3));
            if (of.Pattern > 1 && EventTable.Get(top.move_quest_id) is var rush)
                Assert.Equal((rush.Period, rush.Items[0]), (of.Period, top.cost_item_data.item_id));
        }
    }

    [Fact]
    public async Task A_box_gives_exactly_what_it_holds_and_the_last_one_comes_again()
    {
        await Begin(Toys);
        Hold(10_000);
        BoxGachaStockListEntity[] stock = (await Top()).gift_list[0].stock_list;
        BoxGachaEventExecEntity all = await Pull(40);
        Assert.Equal(stock.Select(row => row.stock_count), stock.Select(row => all.emission_list.Count(got => got.gift_no == row.gift_no)));
        Assert.Equal((0, 1, 9600), (all.total_remaining_stock_count, all.is_gacha_update, all.cost_item_data.item_count));
        Assert.Contains(all.emission_list, prize => prize.end_date != "");

        await Top(ApiName.BoxGachaEventUpdate);
        int left = 100;
        while ((await Pull(1)).is_gacha_update == 0)
            left--;
        BoxGachaEventTopEntity last = await Top(ApiName.BoxGachaEventUpdate);
        Assert.Equal([0, left - 1, 200], last.gift_list.Select(box => box.total_remaining_stock_count));
        await Pull(51);
        AssertRefused();
        foreach (int isEmpty in new[] { 0, 0, 0, 1 })
            Assert.Equal(isEmpty, (await Pull(50)).is_gacha_update);
        BoxGachaEventTopEntity again = await Top(ApiName.BoxGachaEventUpdate);
        Assert.Equal((4, 200, 0), (again.current_lap_count, again.gift_list[2].total_remaining_stock_count, again.is_first_view));

        Time.Now += TimeSpan.FromDays(14);
        Assert.Equal((1, 40), ((await Top()).current_lap_count, (await Top()).gift_list[0].total_remaining_stock_count));
    }

    [Theory]
    [InlineData(0, 1000)]
    [InlineData(-1, 1000)]
    [InlineData(41, 1000)]
    [InlineData(10, 99)]
    public async Task A_pull_beyond_stock_or_purse_and_an_early_update_change_nothing(int count, int keys)
    {
        await Begin(Toys);
        Hold(keys);
        await Ask<BoxGachaEventExecRepository>(
            ApiName.BoxGachaEventExec,
            new BoxGachaEventExecRequest { quest_id = Toys, exec_count = count }
        );
        AssertRefused();
        await Top(ApiName.BoxGachaEventUpdate);
        AssertRefused();
        BoxGachaEventTopEntity top = await Top();
        Assert.Equal((1, 40, keys), (top.current_lap_count, top.gift_list[0].total_remaining_stock_count, top.cost_item_data.item_count));
    }
}
