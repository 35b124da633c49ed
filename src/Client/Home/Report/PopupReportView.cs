/*
 * Binds the report's rewards to a list view, passes on its taps, and disposes the list view after
 * the popup's own cleanup.
 */
namespace VEM.Home;

public sealed class PopupReportView : PopupViewBase
{
    [FromTemplate]
    ListView listView = null!;

    public Observable<CustomEventData> OnClickListItem => listView.OnClick;

    public override Task UpdateView(IModel model)
    {
        listView.Initialize(((PopupReportModel)model).GetRewardList);
        FitWindow(listView);
        return base.UpdateView(model);
    }

    public override void Dispose()
    {
        base.Dispose();
        listView.Dispose();
    }
}
