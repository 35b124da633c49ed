using VEM.Network.Domain;
using Xunit;

namespace VEM.Server.Tests;

public sealed class MidnightTests : ServerTestBase
{
    const int ToyBox = 500004;
    const int PassShop = 1020;
    const int MoonGacha = 5;

    /// <summary>What the player looks at, what she then agrees to, and the calendar row with which it begins anew.</summary>
    static readonly Dictionary<string, ((ApiName, IRequest?) Look, (ApiName, IRequest) Order, string Row)> offers = new()
    {
        ["season pass"] = (
            (ApiName.ShopList, new ShopListRequestEntity { shop_type = (int)ShopKind.Purchase }),
            (
                ApiName.ShopGetProduct,
                new GetProductRequestEntity
                {
                    shop_id = PassShop,
                    product_id = 2,
                    select_count = 1,
                }
            ),
            Calendar.Month
        ),
        ["gacha"] = (
            (ApiName.GachaList, null),
            (ApiName.GachaExecution, new GachaExecutionRequestEntity { gacha_id = MoonGacha, trade_id = 1 }),
            Calendar.Month
        ),
        ["box"] = (
            (ApiName.BoxGachaEventTop, new BoxGachaEventRequestEntity { quest_id = ToyBox }),
            (ApiName.BoxGachaEventExec, new BoxGachaEventExecRequest { quest_id = ToyBox, exec_count = 1 }),
            "toy-shop"
        ),
    };

    Task Send((ApiName Name, IRequest? Request) call) => Ask<EmptyRepository>(call.Name, call.Request);

    [Theory]
    [InlineData("season pass")]
    [InlineData("gacha")]
    [InlineData("box")]
    public async Task What_begins_anew_while_the_player_decides_is_not_sold_unseen(string offer)
    {
        var (look, order, row) = offers[offer];
        Run next = Calendar.Find(row)!.RunOn(DateOnly.FromDateTime(Time.Now.DateTime)).Next();
        Time.Now = new DateTimeOffset(next.FirstMinute.AddMinutes(-1), Time.Now.Offset);
        await SignIn();
        int key = EventTable.Find(ToyBox)!.Items[0];
        Arrange(call => call.Grant(Reward.Stones(5000), Reward.PaidStones(5000), Reward.Item(key, 100)));
        await Send(look);
        Time.Now += TimeSpan.FromMinutes(2);
        // Another request of the same screen doesn't show the offer again.
        await Send((ApiName.ShopTop, null));
        await Send(order);
        Assert.Equal(Refusal.NoticeOnly, Envelope.code);
        await Send(order);
        Assert.Equal(AnswerCode.Success, Envelope.code);
    }

    [Fact]
    public async Task Another_purchase_after_midnight_does_not_count_as_having_shown_the_new_pass()
    {
        const int StarterShop = 1004;
        Time.Now = new DateTimeOffset(2027, 1, 31, 23, 59, 0, Time.Now.Offset);
        await SignIn();
        Arrange(call => call.Grant(Reward.Stones(5000)));
        await Send(offers["season pass"].Look);
        Time.Now += TimeSpan.FromMinutes(2);
        GetProductRequestEntity starter = new()
        {
            shop_id = StarterShop,
            product_id = 1,
            select_count = 1,
        };
        await Send((ApiName.ShopGetProduct, starter));
        Assert.Equal(AnswerCode.Success, Envelope.code);
        await Send(offers["season pass"].Order);
        Assert.Equal(Refusal.NoticeOnly, Envelope.code);
    }
}
