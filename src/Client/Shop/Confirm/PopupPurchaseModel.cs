namespace VEM.Shop;

/// <summary>One purchase of a product.</summary>
public sealed class PopupPurchaseModel(ProductModel product) : GetProductModel(product);
