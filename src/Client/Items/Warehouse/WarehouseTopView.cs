namespace VEM.Items;

[FromTemplate]
public sealed class WarehouseTopView : SubViewBase, IView
{
    TabView tabView = null!;

    /// <summary>One page for each tab.</summary>
    PopupStageListView[] pages = [];

    public Observable<int> OnClickTab => tabView.OnClick;

    /// <summary>Raised with the id of the item that was clicked.</summary>
    public Observable<int> OnClickItem => pages.Select(page => page.OnClickList).Merge().Select(touch => touch.Id);

    /// <summary>Draws only the selected tab's page, so that the others load no pictures until they are opened.</summary>
    public void UpdateView(WarehouseTopModel model, bool fromTop)
    {
        int tab = model.TabModel.GetSelectedTabValue();
        tabView.Show(model.TabModel);
        for (int i = 0; i < pages.Length; i++)
            pages[i].Object.SetActive(i == tab);
        pages[tab].UpdateList(model.Lists[tab], fromTop);
    }
}
