namespace VEM.Network.Domain;

/// <summary>Tells the server that the player has seen a new shop.</summary>
public class ShopCheckRequestEntity : IRequest<ShopCheckRepository>
{
    public int shop_id;
}

public class ShopCheckRepository : EmptyRepository;
