namespace VEM.Items;

/// <summary>
/// Shows the player's items. From an item's details, the player can refill stamina, open a pack, or go to the gacha of a ticket.
/// </summary>
[SubScreen(WarehouseSubPresenterType.Top, "Assets/Prefabs/View/Warehouse/WarehouseTopView.prefab")]
public sealed class WarehouseTopPresenter(WarehouseTopModel model, WarehouseTopView view)
    : PresenterBase<WarehouseTopModel, WarehouseTopView>(model, view)
{
    protected override async Task Setup()
    {
        subTutorialType = SubTutorialSceneType.Warehouse;
        if (SceneController.CurrentPresenter?.PresenterElementsModel is WarehouseElementsModel back)
            model.TabModel.SetSelectedTabValue((int)back.Tab);
        await FetchShelves();
        ShowBars(TextType.WAREHOUSE, FooterBtnType.Home);
        Bind(model.TabModel.SelectedTab, _ => view.UpdateView(model, fromTop: true));
    }

    async Task FetchShelves()
    {
        model.InjectData((await Fetch<WarehouseRepository>(ApiName.WarehouseList)).result.warehouse_list);
        if (await TryFetch<HomeStaminaDataRepository>(ApiName.HomeStaminaData) is { result: var refills })
            model.InjectData(refills);
    }

    protected override Task RefillStamina() => RefillStamina(itemId: 0);

    async Task RefillStamina(int itemId)
    {
        await PopupStaminaView(itemId);
        await FetchShelves();
        view.UpdateView(model, fromTop: false);
    }

    protected override void SubscribeTriggers()
    {
        On(view.OnClickTab, model.TabModel.SetSelectedTabValue, Se.Select);
        On(view.OnClickItem, id => OpenItem(model.Find(id)), Se.Select);
    }

    protected override Task AfterOpen() => ShowSubTutorial();

    protected internal override HistoryModel CreateHeaderHistoryModel() =>
        new(Presenter.Warehouse, new WarehouseElementsModel((WarehouseType)model.TabModel.GetSelectedTabValue()));

    /// <summary>
    /// Shows an item's details, and uses it if the player wants to. If the player cancels the use of a pack, its details are shown again.
    /// </summary>
    async Task OpenItem(WarehouseItemEntity item)
    {
        if (model.RefillsStamina(item))
        {
            if (await AskToUse(item, contents: null))
                await RefillStamina(item.item_id);
            return;
        }
        GroupItemDetailEntity? contents = item.item_type == RewardRecord.GroupItem ? await FetchContents(item) : null;
        while (await AskToUse(item, contents) && contents is not null)
        {
            if (await Use(item, contents) is not { } used)
                continue;
            await OpenGetGroupItemPopup(used);
            return;
        }
    }

    async Task<GroupItemDetailEntity> FetchContents(WarehouseItemEntity pack)
    {
        var request = new GroupItemDetailRequest { item_id = pack.item_id };
        return (await Fetch(ApiName.GetGroupItemDetail, request)).result;
    }

    /// <returns>
    /// Whether the player wants to use the item. If it is a ticket, this method opens the ticket's gacha instead, and doesn't return.
    /// </returns>
    async Task<bool> AskToUse(WarehouseItemEntity item, GroupItemDetailEntity? contents)
    {
        var detail = new PopupItemDetailModel(new ProductModel.DetailModel(WarehouseTopModel.DetailOf(item)), autoHide: false)
        {
            IsUseGroupItem = true,
            GachaId = item.gacha_id,
            RefillsStamina = model.RefillsStamina(item),
            ItemDetailEntity = contents,
            IsCost = item.have_count >= item.group_item_cost_count,
        };
        return (await ShowWhile<PopupItemDetailPresenter>(detail, StaysOpen)).BtnId == PopupItemDetailModel.UseButton;

        async Task<bool> StaysOpen(IPopupData pressed)
        {
            if (pressed.BtnId != PopupItemDetailModel.UseButton || item.gacha_id < 1)
                return false;
            await LeaveFor(Presenter.Gacha, new GachaPresenterElementModel(item.gacha_id), comesBack: false, isSimple: false);
            return true;
        }
    }

    /// <returns>Null if the player has cancelled.</returns>
    async Task<UseGroupItemEntity?> Use(WarehouseItemEntity pack, GroupItemDetailEntity contents)
    {
        var type = (GroupItemType)contents.distribution_type;
        bool isChoice = type >= GroupItemType.SelectUnit;
        if (isChoice && type != GroupItemType.SelectGroupItem)
            return await Choose(pack, contents, useCount: 1);

        var count = new PopupUseGroupItemModel(WarehouseTopModel.DetailOf(pack), pack.group_item_cost_count);
        if ((await Ask<PopupUseGroupItemPresenter>(count)).BtnId != DialogButton.Yes)
            return null;
        if (isChoice)
            return await Choose(pack, contents, count.UseCount);
        var request = new UseGroupItemRequest { item_id = pack.item_id, use_count = count.UseCount };
        return (await Fetch(ApiName.UseGroupItem, request)).result;
    }

    async Task<UseGroupItemEntity?> Choose(WarehouseItemEntity pack, GroupItemDetailEntity contents, int useCount)
    {
        var choice = new PopupGroupItemDetailModel(contents) { UseCount = useCount };
        if ((await Ask<PopupGroupItemDetailPresenter>(choice)).BtnId != DialogButton.Yes || choice.Selected is not { } chosen)
            return null;
        string fate = chosen.Reward.HaveCount > 0 ? "は、もう仲間にいます。\nピースとして受け取りますか？" : "を\n仲間にむかえますか？";
        if (chosen.Reward.Type == RewardType.Chara && !await CheckDialogPopup("確認", chosen.Reward.Name + fate))
            return null;
        var request = new FixSelectGroupItemRequest
        {
            item_id = pack.item_id,
            reward_list = [new FixSelectGroupItemContentEntity { reward_id = chosen.Reward.Id, use_count = useCount }],
        };
        return (await Fetch(ApiName.FixSelectGroupItem, request)).result;
    }

    async Task OpenGetGroupItemPopup(UseGroupItemEntity used)
    {
        HeaderController.Refresh();
        var result = new PopupGetItemResultModel { IsChangePiece = used.is_convert_chara_piece.IsSet() };
        result.SetText("使用完了", "以下のアイテムを獲得しました");
        result.InjectData(used.reward_list);
        await Ask<PopupGetItemResultPresenter>(result);
        model.InjectData(used.warehouse_list);
        view.UpdateView(model, fromTop: false);
    }
}
