using VEM.Server;

namespace VEM.Tests;

/// <summary>The draws of a gacha's first step, as the table has them.</summary>
static class Trades
{
    public static GachaTrade TenForStones(int gacha) => Find(gacha, trade => trade is { Count: 10, Price.Id: ItemTable.Stone });

    public static GachaTrade TenForPaidStones(int gacha) => Find(gacha, trade => trade is { Count: 10, Price.Id: ItemTable.PaidStone });

    static GachaTrade Find(int gacha, Func<GachaTrade, bool> test) => GachaTable.Find(gacha)!.Steps[0].Trades.First(test);
}
