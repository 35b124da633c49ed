namespace VEM.Items;

[FromTemplate]
public sealed class WarehouseTopView : SubViewBase, IView
{
    TabView tabView = null!;

    /// <summary>One page for each tab.</summary>
    PopupStageListView[] pages = [];

    public Observable<int> OnClickTab => tabView.OnClick;

    /// <summary>The id of an item that was touched.</summary>
    public Observable<int> OnClickItem => pages.Select(page => page.OnClickList).Merge().Select(touch => touch.Id);

    /// <summary>Draws the selected tab's page alone, so that the others load nothing until they are looked at.</summary>
    public void UpdateView(WarehouseTopModel model, bool fromTop)
    {
        int tab = model.TabModel.GetSelectedTabValue();
        tabView.Show(model.TabModel);
        for (int i = 0; i < pages.Length; i++)
            pages[i].Object.SetActive(i == tab);
        pages[tab].UpdateList(model.Lists[tab], fromTop);
    }
}
