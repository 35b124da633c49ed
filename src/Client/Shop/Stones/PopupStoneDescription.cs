namespace VEM.Shop;

/// <summary>The player's stones: the numbers of free and paid ones, the terms of use, and when the paid ones expire.</summary>
public sealed class PopupStoneDescriptionModel(StoneDetailResultEntity answer) : ReadingPopupModel
{
    public TabModel Tab { get; } = TabModel.Of(["内訳", "利用規約", "利用期限"], selected: 0);

    public int FreeStoneCount => answer.free_stone_count;

    public int PaidStoneCount => answer.paid_stone_count;

    public ListModel StoneDetailList { get; } =
        ListModel.OfClickable((answer.stone_detail_list ?? []).Select((lot, position) => new ExpirationDateListItemModel(lot, position)));
}

[FromTemplate]
public sealed class PopupStoneDescriptionView : ScrollingPopupView
{
    TabView tabView = null!;

    /// <summary>One page for each tab.</summary>
    SceneObject[] tabContents = [];

    VEMTextLabel freeValueText = null!;
    VEMTextLabel paidValueText = null!;
    VEMTextLabel totalValueText = null!;
    ListView listView = null!;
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

public sealed class PopupStoneDescriptionPresenter()
    : PopupPresenterBase<PopupStoneDescriptionModel, PopupStoneDescriptionView>(
        "Assets/Prefabs/Popup/Shop/PopupShopStoneDescription.prefab"
    )
{
    protected override async Task Setup(PopupStoneDescriptionModel model, PopupStoneDescriptionView view)
    {
        await view.UpdateView(model);
        On(view.OnClickTab, model.Tab.SetSelectedTabValue, Se.Select);
        Bind(model.Tab.SelectedTab, _ => view.ChangeTabContent(model.Tab));
    }
}
