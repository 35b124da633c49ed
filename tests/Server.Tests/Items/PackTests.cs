using VEM.Network.Domain;
using Xunit;

namespace VEM.Server.Tests;

public sealed class PackTests : ServerTestBase
{
    async Task<UseGroupItemEntity> Use(int pack, int count) =>
        (await Ask<UseGroupItemRepository>(ApiName.UseGroupItem, new UseGroupItemRequest { item_id = pack, use_count = count })).result;

    Task<FixSelectGroupItemRepository> Choose(int pack, int count, int choice) =>
        Ask<FixSelectGroupItemRepository>(
            ApiName.FixSelectGroupItem,
            new FixSelectGroupItemRequest { item_id = pack, reward_list = [new() { reward_id = choice, use_count = count }] }
        );

    [Fact]
    public void Every_box_has_contents_that_the_client_can_show_and_tell_apart()
    {
        Assert.All(ItemTable.All, item => Assert.Equal(item.Use == ItemUse.Box, PackTable.Find(item.Id) is not null));
        Assert.All(ItemTable.All.Select(item => PackTable.Find(item.Id)).OfType<Pack>(), pack =>
        {
            Assert.Distinct(pack.Contents().Select(content => content.Id));
            Assert.All(pack.Contents(), content => Assert.InRange((int)content.Kind, 1, 3));
            Assert.Equal(pack.Kind == PackKind.Draw ? 100 : 0, pack.Groups.Sum(group => group.Percent));
        });
    }

    [Fact]
    public async Task The_warehouse_has_one_row_for_all_that_is_held_but_money_and_nothing_that_has_ended()
    {
        await SignIn();
        Item[] things = [.. ItemTable.All.Where(item => item.Use != ItemUse.Money)];
        Arrange(call => call.Grant(things.Select(item => Reward.Item(item.Id) with { Until = call.AfterDays(2) })));
        WarehouseItemEntity[] rows = await Rows();
        Assert.Equal(things.Select(item => item.Id).Order(), rows.Select(row => row.item_id).Order());
        Assert.All(rows, row => Assert.Equal(row.item_type == 90, row.group_item_cost_count >= 0));
        WarehouseItemEntity only = rows.First(row => row.have_count == 1);
        Assert.Equal(("あと2日", "2026/04/02 23:59"), (only.limit_date_text, only.end_date));

        // If some of the items never expire, the row must not show one date for all of them.
        Arrange(call => call.Grant(Reward.Item(only.item_id, 7)));
        WarehouseItemEntity mixed = (await Rows()).Single(row => row.item_id == only.item_id);
        Assert.Equal(("", ""), (mixed.limit_date_text, mixed.end_date));
        Assert.EndsWith("※うち1個は、4月2日 23:59 まで", mixed.detail);

        Time.Now += TimeSpan.FromDays(2);
        await SignIn();
        Assert.All(await Rows(), row => Assert.True(row.have_count > 0 && (row.end_date == "" || EndsByItself(row.item_id))));

        static bool EndsByItself(int item) =>
            ItemTable.Get(item).Period is not null || GachaTable.All.Any(gacha => item == gacha.Points?.Item || item == gacha.Ticket?.Item);

        async Task<WarehouseItemEntity[]> Rows()
        {
            WarehouseListEntity shelves = Assert.Single((await Ask<WarehouseRepository>(ApiName.WarehouseList)).result.warehouse_list);
            return [.. shelves.item_list, .. shelves.stren_list, .. shelves.chara_piece_list];
        }
    }

    [Fact]
    public async Task Draws_follow_the_rates_that_are_shown()
    {
        const int Times = 20_000;
        await SignIn();
        Arrange(call => call.Grant(Reward.Item(20003, Times)));
        var shown = await Ask<GroupItemDetailRepository>(ApiName.GetGroupItemDetail, new GroupItemDetailRequest { item_id = 20003 });
        UseGroupItemEntity drawn = await Use(20003, Times);
        foreach (GroupItemDataEntity entry in shown.result.detail_list.SelectMany(group => group.item_list))
        {
            int times = drawn.reward_list.Single(reward => reward.reward_id == entry.reward_id).reward_count / entry.reward_count;
            Assert.Equal(entry.rate, times * 100f / Times, tolerance: 1);
        }
        Assert.Equal(1, drawn.is_item_count_limit);
    }

    [Theory]
    [InlineData(20002, 0, null)]
    [InlineData(20002, -1, null)]
    [InlineData(20002, 3, null)]
    [InlineData(20008, 1, null)]
    [InlineData(20008, 429_496_730, null)]
    [InlineData(20001, int.MaxValue, null)]
    [InlineData(20005, 1, null)]
    [InlineData(10001, 1, null)]
    [InlineData(20002, 1, 1001)]
    [InlineData(20005, 1, 1016001)]
    [InlineData(20007, 0, 13001)]
    [InlineData(20007, 5, 13001)]
    public async Task What_cannot_be_opened_so_is_refused_and_costs_nothing(int pack, int count, int? choice)
    {
        await SignIn();
        int before = Held(pack);
        await (choice is null ? (Task)Use(pack, count) : Choose(pack, count, choice.Value));
        Assert.Equal((Refusal.NoticeOnly, before), (Envelope.code, Held(pack)));
    }

    [Fact]
    public async Task Ten_scraps_make_a_ticket()
    {
        await SignIn();
        Arrange(call => call.Grant(Reward.Item(20008, 18)));
        int tickets = Held(17001);
        await Use(20008, 2);
        Assert.Equal((5, tickets + 2), (Held(20008), Held(17001)));
    }
}
