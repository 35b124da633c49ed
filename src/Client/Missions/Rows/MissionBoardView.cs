namespace VEM.Missions;

/// <summary>
/// The tabs, the missions of the selected tab, and the button that receives all rewards. All screens and popups with missions use it.
/// </summary>
[FromTemplate]
public sealed class MissionBoardView : Component
{
    bool hasRows;

    TabView tabView = null!;
    ListView listView = null!;
    ButtonWrapper allReceiveBtn = null!;

    /// <summary>A decoration, which is shown if the rows leave enough room for it.</summary>
    SceneObject owl = null!;

    public Observable<int> OnClickTab => tabView.OnClick;
    public Observable<MissionTouch> OnClickList => listView.OnClick.Cast<CustomEventData, MissionTouch>();
    public Observable<Unit> OnClickAllReceive => allReceiveBtn.OnClick;

    /// <summary>Returns the height that remains empty with this number of missions.</summary>
    public float SpareWith(int missions) => Math.Max(0, listView.Place.Size.Y - listView.GetContentSize(missions).Y);

    /// <param name="isAllReceive">Whether there are rewards to receive.</param>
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
