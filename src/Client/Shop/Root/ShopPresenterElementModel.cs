namespace VEM.Shop;

public enum ShopType
{
    None = 0,
    Purchase = 1,
    Exchange = 2,
    Max = 3,
}

/// <summary>
/// The parameters that open the shop on a list, and optionally on a tab, at a product or at an item. An id of -1 means none.
/// </summary>
public sealed record ShopPresenterElementModel(ShopType ShopType, int ShopId = -1, int ProductId = -1, int ItemId = -1)
    : IPresenterElementsModel;
