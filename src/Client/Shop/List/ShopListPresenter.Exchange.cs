namespace VEM.Shop;

// The exchange of a product: the popup, further questions, the request and the result.
public sealed partial class ShopListPresenter
{
    /// <summary>
    /// The product whose popup is open. It is part of the history entry, so that the popup opens again when the player returns from a
    /// character's details.
    /// </summary>
    ProductModel? opened;

    async Task PopupConfirm(ProductModel product)
    {
        if (product.IsSoldOut)
        {
            await Explain("確認", model.IsPurchase ? "購入済み商品のため、購入できません。" : ReasonOf(BulkObstacle.SoldOut));
            return;
        }
        bool isPieceShop = model.Selected.FilterType == ShopFilterType.Piece;
        await (
            model.IsPurchase
                ? Confirm<PopupPurchasePresenter>(new PopupPurchaseModel(product))
                : Confirm<PopupExchangePresenter>(new PopupExchangeModel(product, isPieceShop))
        );
    }

    /// <summary>
    /// Shows an order, and sends it if the player agrees. Some orders lead to further questions. If the player answers one of them with no,
    /// the popup stays open.
    /// </summary>
    async Task Confirm<TPopup>(GetProductModel order)
        where TPopup : PopupPresenterBase, new()
    {
        bool isAgreed = false;
        opened = order.ProductModel;
        try
        {
            await ShowWhile<TPopup>(order, StaysOpen);
        }
        finally
        {
            opened = null;
        }
        if (isAgreed)
            await Exchange(order);

        async Task<bool> StaysOpen(IPopupData pressed)
        {
            switch ((ShopConfirmButtons)pressed.BtnId)
            {
                case ShopConfirmButtons.Law:
                    await new LegalPages(this).OpenLaw();
                    return true;
                case ShopConfirmButtons.Execute:
                    isAgreed = await AgreesToLimit(order) && await AgreesToExpiry(order) && await AgreesToCount(order);
                    return !isAgreed;
                default:
                    return false;
            }
        }
    }

    async Task<bool> AgreesToLimit(GetProductModel order) =>
        !order.IsLimited
        || await CheckDialogPopup(
            "交換確認",
            "このピースはOrvane交換に使用することはできません。\r\nよろしいですか?",
            TextType.CANCEL,
            TextType.EXCHANGE_EXCUTE
        );

    async Task<bool> AgreesToExpiry(GetProductModel order)
    {
        ProductModel.DetailModel[] passing = [.. order.ProductModel.Details.Where(detail => detail.IsExpirationAlert)];
        if (passing.Length == 0)
            return true;
        var warning = new PopupItemExpirationWarningModel(
            passing.Select(detail => new ItemExpirationWarningListItemModel(
                detail.Reward with
                {
                    Type = RewardType.Item,
                    Count = order.SelectCount,
                },
                detail.RemainingTime
            ))
        )
        {
            IsAskedFor = true,
        };
        return (await Ask<PopupShopItemExpirationWarningPresenter>(warning)).BtnId == DialogButton.Yes;
    }

    async Task<bool> AgreesToCount(GetProductModel order)
    {
        var (product, count) = (order.ProductModel, order.SelectCount);
        if (!model.Selected.IsHeadsUp(count))
            return true;
        string text =
            $"{product.Purse.Cost.GetItemNameValue()}を{count * product.CostCount}個使用し\n"
            + $"{product.ProductName.Replace("\n", "")}を{count}個獲得しますがよろしいですか？";
        return (await Ask<PopupHeadsUpPresenter>(Dialog("確認", text, TextType.NO, TextType.YES))).BtnId == DialogButton.Yes;
    }

    async Task Exchange(GetProductModel order)
    {
        GetProductRequestEntity request = order.Request(model.Selected.GetIdValue());
        if (await TryFetch(ApiName.ShopGetProduct, request) is not { result: var answer })
        {
            // Load the products again: this one may have been removed from the shop, or its stock may have changed.
            await Renew();
            return;
        }
        CommonRepository envelope = RepositoryClient.Envelope!;
        model.InjectData(answer);
        HeaderController.Refresh();
        view.UpdateView(model);
        var result = new PopupGetItemResultModel { IsChangePiece = order.BecomesPieces };
        result.InjectText(model.ShopType);
        result.InjectData(answer.get_product_data_list);
        await Ask<PopupGetItemResultPresenter>(result);
        await ShowRecommendPopup(envelope.recommend_shop_product_list, envelope.cost_mtrl_list);
        LeaveIfEmpty();
    }
}
