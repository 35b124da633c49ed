namespace VEM.Events;

/// <summary>A panel of a story event's bosses.</summary>
[FromTemplate]
public sealed class StoryEventBossBattleListView : Component
{
    ListView bossList = null!;
    EventItemIconAreaItemView ticket = null!;

    public Observable<CustomEventData> OnClickList => bossList.OnClick;

    public void UpdateListView(IListModel bosses) => bossList.Show(bosses, fromTop: false);

    public void UpdateTiketData(EventItemData held) => ticket.SetItem(held);
}
