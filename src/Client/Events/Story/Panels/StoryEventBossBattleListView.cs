namespace VEM.Events;

/// <summary>A panel of a story event's bosses.</summary>
public sealed class StoryEventBossBattleListView : Component
{
    [FromTemplate]
    ListView bossList = null!;

    [FromTemplate]
    EventItemIconAreaItemView ticket = null!;

    public Observable<CustomEventData> OnClickList => bossList.OnClick;

    public void UpdateListView(IListModel bosses) => bossList.Show(bosses, fromTop: false);

    public void UpdateTiketData(EventItemData held) => ticket.SetItem(held);
}
