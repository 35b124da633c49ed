namespace VEM.Network.Domain;

/// <summary>Tells the server that the player has seen a new shop.</summary>
[Endpoint(ApiName.ShopCheck)]
public class ShopCheckRequestEntity : IRequest<ShopCheckRepository>
{
    public int shop_id;
}

[Endpoint(ApiName.ShopCheck)]
public class ShopCheckRepository : EmptyRepository;
