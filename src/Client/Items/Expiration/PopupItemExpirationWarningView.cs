namespace VEM.Items;

public sealed class PopupItemExpirationWarningView : PopupViewBase
{
    [FromTemplate]
    ListView listView = null!;

    public Observable<CustomEventData> OnClickList => listView.OnClick;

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
