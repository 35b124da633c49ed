namespace VEM.Events;

[FromTemplate]
public sealed class QuestEventListView : SubViewBase
{
    ListView eventList = null!;
    SceneObject notEventText = null!;

    public Observable<int> OnClickList => eventList.OnClick.Select(touch => touch.Id);

    public void UpdateList(QuestEventSubListItemModel[] events)
    {
        notEventText.SetActive(events.Length == 0);
        eventList.Show(ListModel.OfClickable(events), fromTop: true);
    }
}
