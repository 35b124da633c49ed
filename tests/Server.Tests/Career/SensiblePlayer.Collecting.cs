using VEM.Network.Domain;

namespace VEM.Server.Tests;

// What the player can get without a battle.
public abstract partial class SensiblePlayer
{
    const int PlainGacha = 1;
    const int DailyDraw = 1;
    const int TenDraws = 4;
    const int MedalShop = 2001;
    const int ExpStones = 5;
    const int ByItem = 1;

    static readonly int[] presentTabs = [1, 2];
    static readonly int[] drinks = [10001, 10002, 10003];

    int lastFreeDraw;

    async Task Collect()
    {
        foreach (int tab in presentTabs)
            await Do(ApiName.PresentBoxRecive, new PresentBoxReciveRequeset { limit_condition = tab });
        while ((await Do<MissionListRepository>(ApiName.MissionList)).result.is_bulk_receive > 0)
            await Do(ApiName.MissionRecive, new MissionReciveRequest());
        foreach (Pack pack in ItemTable.All.Select(item => PackTable.Find(item.Id)).OfType<Pack>().Where(pack => !pack.IsChoice))
        {
            if (Held(pack.Id) / pack.Cost is > 0 and int count)
                await Do(ApiName.UseGroupItem, new UseGroupItemRequest { item_id = pack.Id, use_count = count });
        }
        Reward price = Arrange(call => call.FindShop(MedalShop))!.Products.Single(product => product.Id == ExpStones).Price;
        if (Held(price.Id) / price.Count is > 0 and int affordable)
            await Do(
                ApiName.ShopGetProduct,
                new GetProductRequestEntity
                {
                    shop_id = MedalShop,
                    product_id = ExpStones,
                    select_count = affordable,
                }
            );
    }

    /// <summary>Makes the day's free draw, uses every ticket, and draws ten at a time for stones.</summary>
    async Task Draw()
    {
        if (lastFreeDraw < Day)
            await Draw(PlainGacha, DailyDraw);
        lastFreeDraw = Day;
        var trades =
            from gacha in GachaTable.All
            from trade in gacha.Steps[0].Trades
            where gacha.Kind == GachaKind.Ticket || (gacha.Id, trade.Id) == (PlainGacha, TenDraws)
            select (gacha, trade);
        foreach (var (gacha, trade) in trades)
        {
            while (CanPay(trade.Price))
                await Draw(gacha.Id, trade.Id);
        }
    }

    Task Draw(int gacha, int trade) => Do(ApiName.GachaExecution, new GachaExecutionRequestEntity { gacha_id = gacha, trade_id = trade });

    async Task Drink()
    {
        foreach (int drink in drinks)
        {
            while (Held(drink) > 0 && Envelope.user_data.stamina < 2 * Envelope.user_data.max_stamina)
                await Do(
                    ApiName.HomeStaminaRecovery,
                    new HomeStaminaRecoveryRequestEntity
                    {
                        stamina_recovery_type = ByItem,
                        item_id = drink,
                        recovery_count = 1,
                    }
                );
        }
    }
}
