namespace VEM.Events;

/// <summary>What the main screen and the map of the world raid have in common, such as the exchange of items for tickets.</summary>
public abstract class WorldRaidPresenter<TModel, TView, TData>(TModel model, TView view, QuestRootModel root)
    : EventTopPresenter<TModel, TView, TData>(model, view, root)
    where TModel : IModel
    where TView : EventTopView
    where TData : EventDataModel, new()
{
    protected override EventTopKind Kind { get; } =
        new(QuestEventType.WorldRaidEvent, QuestCategory.WorldRaidEvent, TextType.EVENT_QUEST_WORLD_RAID)
        {
            Missions = EventMissionType.WorldRaid,
        };

    /// <summary>Fetches the data again and updates the screen.</summary>
    protected abstract Task Reload();

    /// <summary>
    /// Lets the player exchange items for tickets. If the player cancels the choice of the number, the choice of the item opens again.
    /// </summary>
    protected async Task OpenTicketRecoveryItemSelectPopup()
    {
        var offers = await Fetch(
            ApiName.WorldRaidTicketRecoveryInfo,
            new WorldRaidEventTicketRecoveryInfoRequest { quest_id = Root.QuestId }
        );
        PopupButton[] buttons =
        [
            new((int)PopupRecoveryModel.ButtonType.Close, Se.Select),
            new((int)PopupRecoveryModel.ButtonType.Cancel, Se.Select),
        ];
        var choice = new PopupItemRecoverySelectModel(PopupLayer.First, buttons, autoHide: true);
        choice.InjectData(offers.result, "チケット交換", "交換に使用するアイテムを選択してください");
        while (
            (await Ask<PopupItemRecoverySelectPresenter>(choice)).BtnId == (int)PopupRecoveryModel.ButtonType.MaterialSelect
            && choice.GetSelectProduct() is { } product
        )
        {
            var order = new PopupExchangeModel(product) { InfoAction = () => ShowPrices(product) };
            if (!await IsAgreed(order))
                continue;
            await Exchange(order.Request(choice.ShopId));
            return;
        }
    }

    async Task<bool> IsAgreed(PopupExchangeModel order)
    {
        bool isAgreed = false;
        await ShowWhile<PopupExchangePresenter>(order, async pressed =>
        {
            isAgreed = pressed.BtnId == (int)ShopConfirmButtons.Execute;
            if (pressed.BtnId != (int)ShopConfirmButtons.Law)
                return false;
            await new LegalPages(this).OpenLaw();
            return true;
        });
        return isAgreed;
    }

    Task ShowPrices(WorldRaidProductModel product)
    {
        var prices = new PopupStaminaRecoveryStoneCostListModel(PopupLayer.Second, autoHide: true);
        prices.SetText(
            "チケット交換単価一覧",
            "チケット交換回数に応じて、チケット交換1回あたりの\r\n消費アイテムの必要数が異なります",
            "交換回数"
        );
        prices.InjectData(product.RecoveryData);
        return Ask<PopupStaminaRecoveryStoneCostListPresenter>(prices);
    }

    async Task Exchange(GetProductRequestEntity request)
    {
        request.remove_shop_list = 1;
        if (await TryFetch(ApiName.ShopGetProduct, request) is not { } answer)
        {
            // A new day brings new prices and free tickets.
            await Reload();
            return;
        }
        CommonRepository envelope = RepositoryClient.Envelope!;
        HeaderController.Refresh();
        var result = new PopupGetItemResultModel();
        result.InjectText(ShopType.Exchange);
        result.InjectData(answer.result.get_product_data_list);
        await Ask<PopupGetItemResultPresenter>(result);
        await ShowRecommendPopup(envelope.recommend_shop_product_list, envelope.cost_mtrl_list);
        await Reload();
    }
}
