namespace VEM.Events;

/// <summary>A panel of a story event's normal and hard stages.</summary>
[FromTemplate]
public sealed class StoryEventBattleListView : Component
{
    ListView battleList = null!;
    TabView tabView = null!;

    public Observable<CustomEventData> OnClickList => battleList.OnClick;
    public Observable<int> OnClickTab => tabView.OnClick;

    public void UpdateTab(ITabModel tabs) => tabView.Show(tabs);

    public void UpdateList(IListModel stages) => battleList.Show(stages, fromTop: false);
}
