namespace VEM.Shop;

/// <summary>The products that the player has selected for a bulk exchange, each with its planned count.</summary>
public sealed class PopupBulkExchangeModel(BulkExchange bulk) : GetProductModel(bulk.Picked[0])
{
    const int Several = -1;
    const int PieceRarity = 3;

    public override bool BecomesPieces { get; } = bulk.Picked.Any(product => product.Main.BecomesPieces);

    public override IReadOnlyList<Balance> Balances =>
        [
            .. bulk
                .Picked.DistinctBy(product => product.CostId)
                .SelectMany(product => product.Purse.After(bulk.ConsumptionCost(product.CostId))),
        ];

    /// <summary>The total reward of each selected product, in the shop's order.</summary>
    public IEnumerable<ProductModel.DetailModel> Rewards =>
        bulk.Picked.OrderByDescending(product => product.OrderNo).Select(product => Total(product.Main, BulkExchange.PlanOf(product)));

    static ProductModel.DetailModel Total(ProductModel.DetailModel main, int times) =>
        main with
        {
            Reward = main.BecomesPieces
                ? new RewardDetail(RewardType.Item, 0)
                {
                    IllustId = main.PieceIllustId,
                    Rarity = PieceRarity,
                    Count = main.ChangePieceCount * times,
                }
                : main.Reward with
                {
                    Count = main.Reward.Count * times,
                },
        };

    public override GetProductRequestEntity Request(int shopId) =>
        new()
        {
            shop_id = shopId,
            product_id = Several,
            select_count = Several,
            bulk_exchange_product_list =
            [
                .. bulk.Picked.Select(product => new GetProductList
                {
                    product_id = product.GetIdValue(),
                    select_count = BulkExchange.PlanOf(product),
                }),
            ],
        };
}

[FromTemplate]
public sealed class PopupBulkExchangeView : GetProductView
{
    ListView commonIconList = null!;

    /// <summary>The notice that characters will become pieces.</summary>
    SceneObject noticeRoot = null!;

    public override Task UpdateView(IModel model)
    {
        var order = (PopupBulkExchangeModel)model;
        // The icons open nothing, so they report no touches.
        var rewards = new ListModel();
        rewards.SetListItems([.. BundleItemListItemModel.RowsOf(order.Rewards)]);
        commonIconList.Initialize(rewards);
        noticeRoot.SetActive(order.BecomesPieces);
        ShowPayment(order);
        return base.UpdateView(model);
    }
}

/// <summary>Shows everything that a bulk exchange gives and costs.</summary>
public sealed class PopupBulkExchangePresenter()
    : PopupPresenterBase<PopupBulkExchangeModel, PopupBulkExchangeView>("Assets/Prefabs/Popup/Shop/PopupShopBulkExchangeConfirm.prefab");
