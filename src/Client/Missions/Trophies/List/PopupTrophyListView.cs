namespace VEM.Missions;

public sealed class PopupTrophyListView : PopupViewBase
{
    [FromTemplate]
    ListView list = null!;

    public Observable<CustomEventData> OnClickItemIcon => list.OnClick;

    public void UpdateList(IListModel rows) => list.Initialize(rows);
}
