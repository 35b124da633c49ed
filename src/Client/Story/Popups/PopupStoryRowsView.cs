namespace VEM.Story;

public sealed class PopupStoryRowsView : PopupViewBase
{
    [FromTemplate]
    ListView list = null!;

    public Observable<int> OnClickList => list.OnClick.Select(touch => touch.Id);

    public override Task UpdateView(IModel model)
    {
        list.Initialize(((PopupStoryRowsModel)model).Rows);
        FitWindow(list);
        return base.UpdateView(model);
    }
}
