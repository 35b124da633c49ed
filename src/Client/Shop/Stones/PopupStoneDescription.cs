namespace VEM.Shop;

public sealed class PopupStoneDescriptionView : ScrollingPopupView
{
    [FromTemplate]
    TabView tabView = null!;

    /// <summary>One for each tab.</summary>
    [FromTemplate]
    SceneObject[] tabContents = [];

    [FromTemplate]
    VEMTextLabel freeValueText = null!;

    [FromTemplate]
    VEMTextLabel paidValueText = null!;

    [FromTemplate]
    VEMTextLabel totalValueText = null!;

    [FromTemplate]
    ListView listView = null!;

    [FromTemplate]
    SceneObject noLots = null!;

    public Observable<int> OnClickTab => tabView.OnClick;

    public override Task UpdateView(IModel model)
    {
        var stones = (PopupStoneDescriptionModel)model;
        freeValueText.SetText($"{stones.FreeStoneCount}");
        paidValueText.SetText($"{stones.PaidStoneCount}");
        totalValueText.SetText($"{stones.FreeStoneCount + stones.PaidStoneCount}");
        listView.Initialize(stones.StoneDetailList);
        noLots.SetActive(stones.StoneDetailList.ListItems.Count == 0);
        return base.UpdateView(model);
    }

    public void ChangeTabContent(TabModel tabs)
    {
        tabView.Show(tabs);
        foreach (var (id, content) in tabContents.Index())
            content.SetActive(id == tabs.GetSelectedTabValue());
        listView.UpdateItemViews(forceRepaint: false, vNSave: true, vN: 1);
    }
}
