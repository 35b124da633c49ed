namespace VEM.Events;

[FromTemplate]
public sealed class QuestStoryEventTopView : EventTopView
{
    ListView listView = null!;
    EventItemIconAreaItemView ticket = null!;

    public Observable<int> OnClickList => listView.OnClick.Select(touch => touch.Id);
    public Observable<int> OnClickBattleTab => stageWindow!.OnClickTab;

    public void UpdateItems(StoryEventDataModel data)
    {
        common!.UpdateEventItems(data.EventItemList);
        ticket.SetItem(data.BossTicketData);
    }

    /// <param name="center">The number of the row at which the list opens, counted from the last row.</param>
    public void UpdateBattleList(TabModel tabs, StoryEventSubListItemModel[] rows, int center)
    {
        stageWindow!.ShowTabs(tabs);
        listView.Show(ListModel.OfClickable(rows), fromTop: false);
        listView.SetCenterItem(center, rows.Length);
        listView.UpdateItemViews(forceRepaint: false, vNSave: false, vN: 1);
    }
}
