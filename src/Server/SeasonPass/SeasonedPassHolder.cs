namespace VEM.Server;

/// <summary>The seasoned player has received cells, waiting ones and locked ones.</summary>
sealed class SeasonedPassHolder : IStartPart
{
    const int KeyShop = 1020;

    sealed record Table(Reward[] Things, Dictionary<int, int> Received);

    static readonly Table table = Tables.Read<Table>("World/Starts/Seasoned/SeasonPass");

    public void Prepare(Call call, Start start)
    {
        if (start != Start.Seasoned)
            return;
        call.Grant(table.Things);
        // A key that is held must not be on sale a second time.
        Storefront shop = call.FindShop(KeyShop)!;
        foreach (Product key in shop.Products.Where(product => call.Held(product.Gives[0]) > 0))
            call.MarkBought(shop, key, count: 1);
        // What these gave is part of the things that the start has anyway.
        foreach (var (pass, need) in table.Received)
            new PassStanding(call, PassTable.Get(pass)).Take(need);
    }
}
