namespace VEM.Server;

/// <summary>Gives the seasoned start a season pass with received, open and locked cells.</summary>
sealed class SeasonPassStart : IStartPart
{
    const int KeyShop = 1020;

    sealed record Table(Reward[] Things, Dictionary<int, int> Received);

    static readonly Table table = Tables.Read<Table>("World/Starts/Seasoned/SeasonPass");

    public void Prepare(Call call, Start start)
    {
        if (start != Start.Seasoned)
            return;
        call.Grant(table.Things);
        // A key that the player already owns must not be sold again.
        Storefront shop = call.FindShop(KeyShop)!;
        foreach (Product key in shop.Products.Where(product => call.Held(product.Gives[0]) > 0))
            call.MarkBought(shop, key, count: 1);
        // The rewards themselves are already included in what the start gives.
        foreach (var (pass, need) in table.Received)
            new PassStanding(call, PassTable.Get(pass)).Take(need);
    }
}
