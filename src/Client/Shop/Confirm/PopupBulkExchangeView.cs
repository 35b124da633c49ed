namespace VEM.Shop;

public sealed class PopupBulkExchangeView : GetProductView
{
    [FromTemplate]
    ListView commonIconList = null!;

    /// <summary>Says that characters will turn into pieces.</summary>
    [FromTemplate]
    SceneObject noticeRoot = null!;

    public override Task UpdateView(IModel model)
    {
        var order = (PopupBulkExchangeModel)model;
        commonIconList.Initialize(BundleItemListItemModel.ListOf(order.Rewards));
        noticeRoot.SetActive(order.BecomesPieces);
        ShowPayment(order);
        return base.UpdateView(model);
    }
}
