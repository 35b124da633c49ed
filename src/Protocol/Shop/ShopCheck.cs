namespace VEM.Network.Domain;

/// <summary>Tells the server that the player has seen a new shop.</summary>
[Endpoint(ApiName.ShopCheck)]
public class ShopCheckRequestEntity : IRequest
{
    public int shop_id;

    public ShopCheckRequestEntity() { }

    public ShopCheckRequestEntity(int shopId) => shop_id = shopId;
}

[Endpoint(ApiName.ShopCheck)]
public class ShopCheckRepository : IResult
{
    public ShopCheckResultEntity result = new();
}

public class ShopCheckResultEntity;
