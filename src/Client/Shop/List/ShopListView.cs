namespace VEM.Shop;

/// <summary>
/// The view of a shop list: a column of tabs, the products of the selected one, the items with which they are paid for, and a row of
/// buttons.
/// </summary>
[FromTemplate]
public sealed class ShopListView : SubViewBase
{
    const int PurchaseColumns = 3;
    const int ExchangeColumns = 4;

    VEMTextLabel titleText = null!;
    VEMTextLabel limitValueText = null!;
    CostItemView[] costItemViews = [];
    ListView shopList = null!;
    ListView productList = null!;
    SceneObject emptyProductListMessage = null!;
    ButtonWrapper stoneDetailBtn = null!;
    ButtonWrapper paymentBtn = null!;
    ButtonWrapper fundSettlementBtn = null!;
    ButtonWrapper eventBtn = null!;
    SceneObject sortFilterRoot = null!;
    DisplaySettingButtonView displaySettingBtn = null!;
    OrderButtonView orderBtn = null!;
    SceneObject bulkRoot = null!;
    ModeChangeButtonView ItemBulkButton = null!;
    ModeChangeButtonView AutoSelectButton = null!;

    /// <summary>The grey button that is shown if there is nothing to select.</summary>
    SceneObject AutoSelectButtonGray = null!;

    ButtonWrapper ItemBulkOrderButton = null!;

    public Observable<int> OnShopClick => shopList.OnClick.Select(touch => touch.Id);
    public Observable<int> OnProductClick => productList.OnClick.WithoutDoubles().Select(touch => touch.Id);
    public Observable<Unit> OnClickStone => stoneDetailBtn.OnClick;
    public Observable<Unit> OnClickPayment => paymentBtn.OnClick;
    public Observable<Unit> OnClickFundSettlement => fundSettlementBtn.OnClick;
    public Observable<Unit> OnClickEvent => eventBtn.OnClick;
    public Observable<Unit> OnClickDisplaySetting => displaySettingBtn.OnClick;
    public Observable<Unit> OnClickOrderBtn => orderBtn.OnClick;
    public Observable<ModeChangeType> OnClickItemBulkButton => ItemBulkButton.OnClick;
    public Observable<ModeChangeType> OnClickAutoSelectButton => AutoSelectButton.OnClick;
    public Observable<Unit> OnClickItemBulkOrderButton => ItemBulkOrderButton.OnClick;

    public override void Initialize()
    {
        ItemBulkButton.Initialize();
        AutoSelectButton.Initialize();
    }

    /// <summary>Prepares the view for purchases or for exchanges.</summary>
    public void Open(ShopListModel model)
    {
        titleText.SetText(model.IsPurchase ? TextType.PURCHASE_LIST : TextType.EXCHANGE_LIST);
        stoneDetailBtn.Object.SetActive(model.IsPurchase);
        paymentBtn.Object.SetActive(model.IsPurchase);
        shopList.Initialize(ListModel.OfClickable([]));
        (productList.Column, productList.Row) = (model.IsPurchase ? PurchaseColumns : ExchangeColumns, 1);
        productList.Initialize(
            ListModel.OfClickable([]),
            model.IsPurchase ? ListView.eItemType.SearchQuestItem : ListView.eItemType.NormalQuestItem
        );
        UpdateView(model, fromTop: true);
        // The list may open with a tab that is further down, so scroll to it.
        shopList.ScrollTo(model.Shops.ToList().IndexOf(model.Selected));
    }

    /// <param name="fromTop">Whether to scroll the products back to the first one.</param>
    public void UpdateView(ShopListModel model, bool fromTop = false)
    {
        shopList.UpdateView(ListModel.OfClickable(model.Shops));
        productList.UpdateView(ListModel.OfClickable(model.Products), isReset: fromTop);
        emptyProductListMessage.SetActive(model.Products.Count == 0);
        limitValueText.SetTextWithPlate(model.PeriodText);
        string? link = LabelOf((MoveType)model.Selected.MoveButton.move_type);
        eventBtn.Object.SetActive(link is not null);
        eventBtn.UpdateText(link ?? "");
        UpdateHeader(model);
        UpdateSettings(model.Settings);
        bulkRoot.SetActive(model.Selected.OffersBulk);
        UpdateBulk(model.Bulk);
    }

    /// <summary>Scrolls to a product, unless the filter hides it.</summary>
    public void ScrollTo(ProductModel product, ShopListModel model)
    {
        if (model.Products.ToList().IndexOf(product) is not (>= 0 and var index))
            return;
        productList.ScrollTo(index);
    }

    void UpdateHeader(ShopListModel model)
    {
        CostModel[] costs = model.IsPurchase ? [] : [.. model.Selected.HeaderCosts(RepositoryClient.Envelope!.user_data.total_stone)];
        foreach (var (place, plate) in costItemViews.Index())
        {
            plate.Object.SetActive(place < costs.Length);
            if (place < costs.Length)
                plate.UpdateView(costs[place].SetUseCost(model.Bulk?.ConsumptionCost(costs[place].GetIdValue()) ?? 0));
        }
    }

    void UpdateSettings(ListSettings? settings)
    {
        sortFilterRoot.SetActive(settings is not null);
        if (settings is null)
            return;
        displaySettingBtn.SetText(ShopListUtitlity.GetShopSortTypeText(settings.SortType));
        displaySettingBtn.SetFilterIcon(settings.Filter.IsOn);
        orderBtn.SetText(settings.Order);
    }

    void UpdateBulk(BulkExchange? bulk)
    {
        AutoSelectState auto = bulk?.AutoSelect ?? AutoSelectState.Unavailable;
        ItemBulkButton.ChangeButton(bulk is null ? ModeChangeType.OFF : ModeChangeType.ON);
        ItemBulkOrderButton.UpdateInteractable(bulk?.Picked.Count > 0);
        AutoSelectButton.ChangeButton(auto == AutoSelectState.Applied ? ModeChangeType.ON : ModeChangeType.OFF);
        AutoSelectButton.Object.SetActive(auto != AutoSelectState.Unavailable);
        AutoSelectButtonGray.SetActive(auto == AutoSelectState.Unavailable);
    }

    /// <returns>The text of the button; null if the link has no target.</returns>
    static string? LabelOf(MoveType link) =>
        link switch
        {
            MoveType.Quest => "クエストへ",
            MoveType.Gacha => "ガチャへ",
            MoveType.Home => "ホームへ",
            MoveType.Preaparation => "キャラへ",
            MoveType.Story => "ストーリーへ",
            MoveType.Shop => "ショップへ",
            MoveType.Patrol => "パトロールへ",
            MoveType.Camp => "種族交流へ",
            MoveType.Practice => "合同演習へ",
            MoveType.CharaList => "Orvane一覧へ",
            MoveType.Equip => "装備一覧へ",
            MoveType.Fines => "星の塔へ",
            MoveType.Purchase => "購買部へ",
            MoveType.Exchange => "交換所へ",
            MoveType.QuestTop => "クエストトップへ",
            MoveType.Friend => "フレンドへ",
            MoveType.Event => "イベントへ",
            MoveType.Mission or MoveType.SeasonPass => "移動する",
            _ => null,
        };
}
