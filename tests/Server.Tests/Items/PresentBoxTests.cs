using VEM.Network.Domain;
using Xunit;

namespace VEM.Server.Tests;

public sealed class PresentBoxTests : ServerTestBase
{
    const int Limited = 1;
    const int Unlimited = 2;

    async Task<PresentBoxReciveListEntity> List(int tab) =>
        (
            await Ask<PresentBoxReciveListRepository>(
                ApiName.PresentBoxReciveList,
                new PresentBoxReciveItemRequest { limit_condition = tab }
            )
        ).result;

    async Task<PresentBoxReciveEntity> Receive(PresentBoxReciveRequeset request) =>
        (await Ask<PresentBoxReciveRepository>(ApiName.PresentBoxRecive, request)).result;

    async Task<PresentBoxHistoryItemEntity[]> History() =>
        (await Ask<PresentBoxHistoryListRepository>(ApiName.PresentBoxHistoryList)).result.present_list;

    [Fact]
    public async Task Both_tabs_count_as_the_badge_does_and_ended_presents_are_gone()
    {
        await SignIn();
        PresentBoxReciveListEntity limited = await List(Limited);
        PresentBoxReciveItemEntity[] all = [.. limited.present_list, .. (await List(Unlimited)).present_list];
        Assert.Equal([1, 2, 3, 4, 5, 6, 7], all.Select(present => present.present_type).Distinct().Order());
        Assert.Equal((all.Length, all.Length), (limited.have_count, limited.all_count));

        Time.Now += TimeSpan.FromDays(40);
        await SignIn();
        int badge = (await Ask<HomeDataRepository>(ApiName.HomeData)).result.button_data.present.batch_count;
        PresentBoxReciveListEntity later = await List(Limited);
        Assert.Empty(later.present_list);
        Assert.Equal((0, 1, badge), (later.limited_notice_flg, later.unlimited_notice_flg, later.all_count));
    }

    [Theory]
    [InlineData(new[] { 1, 3 }, new[] { 1, 3 })]
    [InlineData(new[] { 6 }, new[] { 6 })]
    // Kind 2 is a character. The player already has her, so she is converted to pieces.
    [InlineData(new[] { 2 }, new[] { 2 })]
    [InlineData(new[] { 4 }, new[] { 6, 7 })]
    [InlineData(new[] { 0 }, new int[0])]
    public async Task Receiving_all_takes_the_kinds_of_the_filter(int[] filter, int[] taken)
    {
        await SignIn();
        PresentBoxReciveEntity answer = await Receive(new() { limit_condition = Unlimited, filter_present_type_list = filter });
        Assert.Equal(taken, answer.receive_present_list.Select(present => present.present_type).Distinct().Order());
        Assert.Equal((filter is [2]).AsFlag(), answer.is_convert_chara_piece);
    }

    [Theory]
    [InlineData(1, 130, 31)]
    [InlineData(2, 1, 100)]
    public async Task A_hundred_are_taken_in_the_order_asked_for_and_a_hundred_remembered(int order, int first, int last)
    {
        await SignIn();
        Arrange(call =>
        {
            call.Player.Get<PresentBook>().Waiting.Clear();
            for (int count = 1; count <= 130; count++)
                call.SendPresent(Reward.Coins(count), "");
        });
        var request = new PresentBoxReciveRequeset { limit_condition = Unlimited, sort_condition = order };
        PresentBoxReciveEntity answer = await Receive(request);
        Assert.Equal(
            (first, last, 30),
            (answer.receive_present_list[0].present_count, answer.receive_present_list[^1].present_count, answer.all_count)
        );

        await Receive(request);
        await Restart();
        Assert.Equal(100, (await History()).Length);
        Assert.DoesNotContain(await History(), present => present.present_count == first);
    }

    [Fact]
    public async Task Of_a_present_that_does_not_fit_the_rest_waits_and_none_is_received_twice()
    {
        await SignIn();
        var bags = new PresentBoxReciveRequeset
        {
            present_box_id = (await List(Unlimited)).present_list.Single(present => present.present_id == 20007).present_box_id,
        };
        PresentBoxReciveEntity answer = await Receive(bags);
        Assert.Equal((1, 1, 5), (Assert.Single(answer.receive_present_list).present_count, answer.is_item_count_limit, Held(20007)));
        Assert.Equal((0, 1), ((await Receive(bags)).receive_present_list.Length, answer.is_item_count_limit));

        Arrange(call => call.Pay(Reward.Item(20007, 2)));
        answer = await Receive(bags);
        Assert.Equal((2, 0), (Assert.Single(answer.receive_present_list).present_count, answer.is_item_count_limit));
        await Receive(bags);
        Assert.Equal((Refusal.NoticeOnly, 5), (Envelope.code, Held(20007)));
    }

    [Fact]
    public async Task A_present_that_has_ended_is_not_received_though_the_screen_still_shows_it()
    {
        await SignIn();
        Arrange(call => call.SendPresent(Reward.Coins(5), "", end: call.Now.AddHours(1)));
        Time.Now += TimeSpan.FromHours(1);
        PresentBoxReciveEntity answer = await Receive(new() { present_box_id = Player.Get<PresentBook>().LastId });
        Assert.Equal((0, 1), (answer.receive_present_list.Length, answer.is_receive_limit));
    }

    [Fact]
    public async Task A_full_box_loses_nothing_and_grows_no_longer()
    {
        await SignIn();
        const int Finds = 3 * PresentBook.Capacity;
        Arrange(call =>
        {
            call.Player.Get<PresentBook>().Waiting.Clear();
            for (int find = 0; find < Finds; find++)
                call.SendPresent(Reward.Equipment(find % 2 == 0 ? 10001 : 12001), "");
        });
        List<Present> waiting = Player.Get<PresentBook>().Waiting;
        Assert.Equal((PresentBook.Capacity, Finds), (waiting.Count, waiting.Sum(present => present.Reward.Count)));
        // The items wait in small portions, because one large portion might never find room.
        Assert.All(waiting, present => Assert.InRange(present.Reward.Count, 1, 4));
    }

    [Fact]
    public async Task A_present_beyond_all_room_comes_in_portions()
    {
        await SignIn();
        Arrange(call => call.Grant(Reward.Item(20007, 8)));
        var overflow = new PresentBoxReciveRequeset { present_box_id = Player.Get<PresentBook>().LastId };
        foreach (int portion in new[] { 5, 2 })
        {
            Arrange(call => call.Pay(Reward.Item(20007, 5)));
            Assert.Equal(portion, Assert.Single((await Receive(overflow)).receive_present_list).present_count);
        }
        Assert.DoesNotContain(Player.Get<PresentBook>().Waiting, present => present.Id == overflow.present_box_id);
    }
}
