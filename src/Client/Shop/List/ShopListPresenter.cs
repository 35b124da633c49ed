namespace VEM.Shop;

/// <summary>The list of purchases or of exchanges. Each shop is a tab, and the products of the selected one are shown.</summary>
[SubScreen(ShopPresenterType.List, "Assets/Prefabs/View/Shop/ShopListView.prefab")]
public sealed partial class ShopListPresenter(ShopListModel model, ShopListView view, ShopRootModel root)
    : PresenterBase<ShopListModel, ShopListView>(model, view)
{
    protected override async Task Setup()
    {
        model.Enter(root.Place, await FetchList(root.Place.ShopType));
        LeaveIfEmpty();
        await Check(model.Selected);
        TextType title = model.IsPurchase ? TextType.PURCHASE : TextType.EXCHANGE;
        ShowBars(title, FooterBtnType.Shop, hasResources: model.IsPurchase);
        // Hide the stone button: it would only open the shop, where the player already is.
        HeaderController.UpdateStoneBtnActive(false);
        Gone.Register(() => HeaderController.UpdateStoneBtnActive(true));
        view.Open(model);
    }

    async Task<ShopListResultEntity> FetchList(ShopType type) =>
        (await Fetch(ApiName.ShopList, new ShopListRequestEntity { shop_type = (int)type })).result;

    async Task Renew()
    {
        model.InjectData(await FetchList(model.ShopType));
        LeaveIfEmpty();
        view.UpdateView(model);
    }

    protected override async Task RefillStamina()
    {
        await base.RefillStamina();
        await Renew();
    }

    void LeaveIfEmpty()
    {
        if (model.Shops.Count > 0)
            return;
        root.Enter(place: null);
        Abandon();
    }

    protected override void SubscribeTriggers()
    {
        On(view.OnShopClick, SelectShop, Se.Select);
        On(view.OnProductClick, OnProduct, Se.Decide);
        On(view.OnClickEvent, FollowLink, Se.Decide);
        // A button reports its click a moment after the touch. Meanwhile, the player may have switched to a tab without this button, so
        // check that.
        On(view.OnClickDisplaySetting.Where(_ => model.Settings is not null), ChangeSettings, Se.Decide);
        On(view.OnClickOrderBtn.Where(_ => model.Settings is not null), () => Keep(model.Settings!.Reversed()), Se.Decide);
        On(view.OnClickItemBulkButton.Where(_ => model.Selected.OffersBulk), SwitchBulk, Se.Decide);
        On(view.OnClickAutoSelectButton.Where(_ => model.Bulk is not null), SwitchAutoSelect, Se.Decide);
        On(view.OnClickItemBulkOrderButton.Where(_ => model.Bulk is { Picked.Count: > 0 }), PopupBulkBuyConfirm);
        On(view.OnClickStone, OpenStoneDescription, Se.Select);
        On(view.OnClickPayment, OpenPayment, Se.Select);
        On(view.OnClickFundSettlement, OpenFundSettlement, Se.Select);
    }

    protected override Task Open() => OpenScene(isCharaWait: true, headerForce: true, footerForce: true);

    protected override async Task AfterOpen()
    {
        await ShowSubTutorial(SubTutorialSceneType.Shop);
        if (model.Asked(root.Place) is not { } product)
            return;
        view.ScrollTo(product, model);
        await PopupConfirm(product);
    }

    /// <summary>
    /// Switches to another tab. The previous tab loses its marks for new products only now, so that the player has had time to see them.
    /// </summary>
    async Task SelectShop(int shopId)
    {
        model.Selected.DisableIsNew();
        Check(model.Find(shopId)).Forget();
        model.Select(shopId);
        view.UpdateView(model, fromTop: true);
    }

    /// <summary>
    /// Tells the server that the player has seen a new tab. If the server refuses, the tab is marked as new again the next time.
    /// </summary>
    async Task Check(ShopModel shop)
    {
        var request = new ShopCheckRequestEntity { shop_id = shop.GetIdValue() };
        if (!shop.IsNew || await NotifyServer(ApiName.ShopCheck, request) is null)
            return;
        // The footer's badge is for both lists. This may have been the last new tab, so update the badge.
        if (await NotifyServer<ShopTopRepository>(ApiName.ShopTop) is { result: var top })
            FooterController.UpdateShopBadge(top.purchase_new_batch + top.exchange_new_batch > 0);
    }

    /// <param name="id">The product's id. If another tab was touched at the same time, the current tab may not have this product.</param>
    Task OnProduct(int id) =>
        model.Selected.Find(id) is not { } product ? Task.CompletedTask
        : model.Bulk is { } bulk ? ToggleInBulk(bulk, product)
        : PopupConfirm(product);

    async Task ChangeSettings()
    {
        if (await AskListSettings(ShopListUtitlity.Choices(model.Selected.FilterType), model.Settings!) is { } settings)
            Keep(settings);
    }

    void Keep(ListSettings settings)
    {
        model.Keep(settings);
        view.UpdateView(model, fromTop: true);
    }

    Task FollowLink()
    {
        MoveButtonEntity link = model.Selected.MoveButton;
        PresenterModel next = SceneTransition.GetSceneTransition(Presenter.Shop, link.move_type, link.move_value, 0, link.move_value_2, 0);
        return ChangeScene(next, CreateHeaderHistoryModel(), isSimple: false);
    }

    protected internal override HistoryModel CreateHeaderHistoryModel() =>
        new(Presenter.Shop, new ShopPresenterElementModel(model.ShopType, model.Selected.GetIdValue(), opened?.GetIdValue() ?? -1));

    protected override async Task BackbuttonAction()
    {
        Presenter? before = SceneController.GetLastHistory()?.Presenter;
        // The player can't return to a battle that is over, so open the shop's main screen, which also clears the history.
        if (before is null or Presenter.Battle)
            root.Enter(place: null);
        else
            await GoBack();
    }
}
