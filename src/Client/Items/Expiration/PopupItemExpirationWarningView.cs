namespace VEM.Items;

public sealed class PopupItemExpirationWarningView : PopupViewBase
{
    [FromTemplate]
    ListView listView = null!;

    public Observable<ItemExpirationWarningListItemModel> OnClickRow(RowPart part) =>
        listView.OnClickRow<ItemExpirationWarningListItemModel>(part);

    public override Task UpdateView(IModel model)
    {
        listView.Initialize(((PopupItemExpirationWarningModel)model).SubListModel);
        FitWindow(listView);
        return base.UpdateView(model);
    }

    public override void Dispose()
    {
        base.Dispose();
        listView.Dispose();
    }
}
