namespace VEM.PictureBook;

/// <summary>The view of a collection. Each tab has its own list, which keeps its scroll position.</summary>
[FromTemplate]
public class CollectionView : SubViewBase
{
    TabView tabView = null!;

    /// <summary>The lists, one for each tab.</summary>
    ListView[] lists = [];

    VEMTextLabel m_HaveCountText = null!;
    Image haveGauge = null!;

    public Observable<int> OnClickTab => tabView.OnClick;

    /// <summary>Raised when a row of the visible list is tapped, with the row's id.</summary>
    public Observable<int> OnClickList => lists.Select(list => list.OnClick).Merge().Select(touch => touch.Id);
    public Observable<int> OnHoldList => lists.Select(list => list.OnHold_S).Merge().Select(touch => touch.Id);

    public void UpdateTab(CollectionModel model)
    {
        var tabs = new TabModel();
        tabs.SetTabsValue([.. model.Tabs.Select(Item)]);
        tabView.Show(tabs);
        var (open, max) = (model.Shown.OpenCount, model.Shown.MaxCount);
        m_HaveCountText.SetText($"{open}/{max}");
        haveGauge.FillAmount = (float)open / Math.Max(max, 1);
        foreach (var (index, list) in lists.Index())
            list.Object.SetActive(index == model.Select);
        UpdateList(model, isReset: false);

        TabItemModel Item(CollectionTab tab, int id)
        {
            var item = new TabItemModel(id, isUnlocked: true, selected: id == model.Select, tab.Text, tab.Type, isGrayOut: false, "");
            item.SetBadge(tab.IsBadge);
            return item;
        }
    }

    /// <param name="isReset">Whether the list scrolls to its top.</param>
    public void UpdateList(CollectionModel model, bool isReset) => lists[model.Select].Show(model.Shown.Rows, fromTop: isReset);
}
