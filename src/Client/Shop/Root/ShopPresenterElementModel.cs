namespace VEM.Shop;

public enum ShopType
{
    None = 0,
    Purchase = 1,
    Exchange = 2,
    Max = 3,
}

/// <summary>What the shop opens with. An id of -1 chooses nothing.</summary>
public sealed record ShopPresenterElementModel(ShopType ShopType, int ShopId = -1, int ProductId = -1, int ItemId = -1)
    : IPresenterElementsModel;
