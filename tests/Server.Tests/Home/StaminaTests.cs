using VEM.Network.Domain;
using Xunit;

namespace VEM.Server.Tests;

public sealed class StaminaTests : ServerTestBase
{
    int Max => Player.Get<ProfileBook>().MaxStamina;

    /// <summary>Signs in, and spends stamina until this number of points is left.</summary>
    async Task Begin(int points)
    {
        await SignIn();
        Arrange(call => call.Pay(Reward.Stamina(Max - points)));
    }

    async Task<UserEntity> Look()
    {
        await Ask<SignupRepository>(ApiName.SignUp);
        return Envelope.user_data;
    }

    [Fact]
    public async Task Stamina_comes_back_with_time()
    {
        await Begin(points: 10);
        Time.Now += TimeSpan.FromMinutes(12);
        UserEntity user = await Look();
        Assert.Equal((12, 180, 300), (user.stamina, user.stamina_rcvry_rest_time, user.stamina_rcvry_interval));
        Assert.Equal(180 + (Max - 13) * 300, user.stamina_max_time);

        // Spending stamina must not restart the wait for the next point.
        Arrange(call => call.Pay(Reward.Stamina(5)));
        Assert.Equal((7, 180), ((user = await Look()).stamina, user.stamina_rcvry_rest_time));

        await Restart();
        Time.Now += TimeSpan.FromDays(3);
        Assert.Equal((Max, 0, 0), ((user = await Look()).stamina, user.stamina_rcvry_rest_time, user.stamina_max_time));
    }

    [Fact]
    public async Task It_comes_back_also_after_the_clock_was_set_back()
    {
        await Begin(points: 10);
        Time.Now -= TimeSpan.FromDays(60);
        Assert.Equal((10, 300), ((await Look()).stamina, Envelope.user_data.stamina_rcvry_rest_time));
        Time.Now += TimeSpan.FromMinutes(12);
        Assert.Equal(12, (await Look()).stamina);
    }

    [Fact]
    public async Task Items_and_stones_refill_it()
    {
        await Begin(points: 10);
        var ways = (await Ask<HomeStaminaDataRepository>(ApiName.HomeStaminaData)).result;
        HomeStaminaMaterial item = ways.mtrl_list.First(way => way.stamina_recovery_type == 1 && way.have_count > 1);
        await Refill(1, item.item_id, 2);
        Assert.Equal(10 + 2 * item.eff_value, Envelope.user_data.stamina);

        HomeStaminaMaterial stones = ways.mtrl_list.Single(way => way.stamina_recovery_type == 2);
        int before = Envelope.user_data.total_stone;
        await Refill(2, stones.item_id, 3);
        int price = ways.stone_cost_data.cost_detail_list.Take(3).Sum(detail => detail.cost_count);
        Assert.Equal(before - price, Envelope.user_data.total_stone);

        ways = (await Ask<HomeStaminaDataRepository>(ApiName.HomeStaminaData)).result;
        Assert.Equal(item.have_count - 2, ways.mtrl_list.Single(way => way.item_id == item.item_id).have_count);
        Assert.Equal(3, ways.mtrl_list.Single(way => way.stamina_recovery_type == 2).recovery_count);
    }

    [Theory]
    [InlineData(1, 10001, 1000)]
    [InlineData(1, 10001, 0)]
    [InlineData(1, 10001, -1)]
    [InlineData(1, 2001, 1)]
    [InlineData(2, 1001, 10000000)]
    [InlineData(3, 0, 1)]
    public async Task What_cannot_be_paid_or_does_not_fit_is_refused(int type, int item, int count)
    {
        await Begin(points: 10);
        Arrange(call => call.Grant(Reward.Item(10001, 1000)));
        await Refill(type, item, count);
        Assert.Equal((Refusal.NoticeOnly, 10), (Envelope.code, Envelope.user_data.stamina));
        Assert.Equal(3100, Envelope.user_data.total_stone);
    }

    Task Refill(int type, int item, int count) =>
        Ask<HomeStaminaRecoveryRepository>(
            ApiName.HomeStaminaRecovery,
            new HomeStaminaRecoveryRequestEntity
            {
                stamina_recovery_type = type,
                item_id = item,
                recovery_count = count,
            }
        );
}
