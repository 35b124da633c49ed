namespace VEM.Team;

public sealed class PopupTeamListView : PopupViewBase
{
    [FromTemplate]
    ListView list = null!;

    public Observable<CustomEventData> OnClickList => list.OnClick;

    public void InitializeList(IListModel rows) => list.Initialize(rows);

    public override void Dispose()
    {
        list.Dispose();
        base.Dispose();
    }
}
