namespace VEM.Shop;

/// <summary>One of a product's rewards as a row of a list.</summary>
public sealed class BundleItemListItemModel(ProductModel.DetailModel detail, int position) : RewardListItemModel(detail.Reward, position)
{
    public string RemainingTime => detail.RemainingTime;

    public static ListModel ListOf(IEnumerable<ProductModel.DetailModel> details) =>
        ListModel.OfClickable(details.Select((detail, position) => new BundleItemListItemModel(detail, position)));
}
