namespace VEM.Missions;

/// <summary>Tabs, the missions of one of them, and the button that receives all: what every place with missions shows.</summary>
[FromTemplate]
public sealed class MissionBoardView : Component
{
    bool hasRows;

    TabView tabView = null!;
    ListView listView = null!;
    ButtonWrapper allReceiveBtn = null!;

    /// <summary>It stands where the rows leave it room.</summary>
    SceneObject owl = null!;

    public Observable<int> OnClickTab => tabView.OnClick;
    public Observable<MissionTouch> OnClickList => listView.OnClick.Cast<CustomEventData, MissionTouch>();
    public Observable<Unit> OnClickAllReceive => allReceiveBtn.OnClick;

    /// <summary>The height that so many missions leave empty.</summary>
    public float SpareWith(int missions) => Math.Max(0, listView.Place.Size.Y - listView.GetContentSize(missions).Y);

    /// <param name="isAllReceive">Whether anything can be received.</param>
    public void UpdateTab(TabModel tabs, bool isAllReceive)
    {
        tabView.Show(tabs);
        foreach (ITabItemModel tab in tabs.GetTabsValue())
            tabView.UpdateItemGrayOut(tab.Id, tab.IsGrayOut && !tab.Selected);
        allReceiveBtn.UpdateInteractable(isAllReceive);
    }

    /// <summary>Shows missions, scrolled to the top. Null hides the list.</summary>
    public void UpdateList(MissionSubListModel? missions)
    {
        listView.Object.SetActive(missions is not null);
        owl.SetActive(missions is not null && SpareWith(missions.ListItems.Count) >= owl.Place.Size.Y);
        if (missions is null)
            return;
        listView.GetScrollRect().StopMovement();
        if (hasRows)
            listView.UpdateView(missions, isReset: true);
        else
            listView.Initialize(missions);
        hasRows = true;
    }
}
