namespace VEM.Server;

/// <summary>Gives the seasoned start enough to buy something in every shop, and marks most shops as seen.</summary>
sealed class ShopStart : IStartPart
{
    sealed record Table(Reward[] Things, int[] Seen);

    static readonly Table table = Tables.Read<Table>("World/Starts/Seasoned/Shop");

    public void Prepare(Call call, Start start)
    {
        if (start != Start.Seasoned)
            return;
        call.Grant([.. table.Things.Select(call.AsBought)]);
        foreach (Storefront shop in table.Seen.Select(call.FindShop).OfType<Storefront>())
            call.MarkSeen(shop);
    }
}
