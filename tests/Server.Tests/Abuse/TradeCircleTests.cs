using Xunit;

namespace VEM.Server.Tests;

/// <summary>Tests that no series of buying, opening and selling ends with more than it began with.</summary>
public sealed class TradeCircleTests : ServerTestBase
{
    sealed record Trade(Reward Price, Reward Goods);

    /// <summary>Returns the trades that can be repeated without end, immediately or on other days, and whose outcome is certain.</summary>
    static IEnumerable<Trade> Endless(Call call) =>
        [
            .. from keeper in call.World.Features.All<IShopKeeper>()
            from product in keeper.Shops(call).SelectMany(shop => shop.Products)
            where (product.Stock == Product.Unlimited || product.Refill is not null) && product.Price.Count > 0
            from goods in product.Gives
            select new Trade(product.Price, Holding.Of(goods.Kind).Instead(goods.Id)?.Times(goods.Count) ?? goods),
            .. from pack in ItemTable.All.Select(item => PackTable.Find(item.Id))
            where pack is { Kind: not PackKind.Draw }
            from goods in pack.Contents()
            select new Trade(Reward.Item(pack.Id, pack.Cost), goods),
            .. from piece in EquipmentTable.All.Select(kind => new OwnedEquipment { Id = kind.Id })
            from goods in new[] { Reward.Coins(piece.SaleCoins), Reward.Item(EquipmentGrowth.Values.SaleMedal, piece.SaleMedals) }
            select new Trade(Reward.Equipment(piece.Id), goods),
        ];

    [Fact]
    public async Task Nothing_grows_by_being_traded()
    {
        await SignIn();
        Trade[] trades = [.. Arrange(Endless)];
        Assert.DoesNotContain(trades, trade => trade.Price.Count == 0);

        // For each thing, the highest number that can be gained by trading a single piece of something else. These numbers stop growing,
        // unless a circle of trades makes a profit.
        var most = new Dictionary<(RewardKind, int), double>();
        Trade[] gaining = trades;
        for (int round = 0; round < 20; round++)
            gaining = Array.FindAll(trades, Gains);
        Assert.Empty(gaining);

        bool Gains(Trade trade)
        {
            var (price, goods) = ((trade.Price.Kind, trade.Price.Id), (trade.Goods.Kind, trade.Goods.Id));
            double count = most.GetValueOrDefault(price, 1) / trade.Price.Count * trade.Goods.Count;
            if (count <= most.GetValueOrDefault(goods, 1) * 1.0001)
                return false;
            most[goods] = count;
            return true;
        }
    }
}
