namespace VEM.Shop;

/// <summary>A single purchase of a product.</summary>
public sealed class PopupPurchaseModel(ProductModel product) : GetProductModel(product);

[FromTemplate]
public sealed class PopupPurchaseView : GetProductView
{
    VEMTextLabel productNameValueText = null!;
    ProductPictureView picture = null!;
    ConversionNoticeView noticeRoot = null!;
    VEMTextLabel detaileValueText = null!;
    SceneObject stockRoot = null!;
    VEMTextLabel stockValueText = null!;
    SpriteView needCostIconView = null!;
    VEMTextLabel costValueText = null!;
    SceneObject priceRoot = null!;

    /// <summary>The amounts of stones or items before and after the purchase.</summary>
    SceneObject balanceRoot = null!;

    SceneObject itemListRoot = null!;
    ListView itemListView = null!;

    /// <summary>Raised with the position of the reward that was clicked in a bundle.</summary>
    public Observable<int> OnIconClick => itemListView.OnClick.Select(touch => touch.Id);

    public override Task UpdateView(IModel model)
    {
        var order = (PopupPurchaseModel)model;
        ProductModel product = order.ProductModel;
        productNameValueText.SetText(product.ProductName);
        picture.Show(product);
        noticeRoot.Show(product.Details.FirstOrDefault(detail => detail.Converts) ?? product.Main);
        ShowDescription(product.ProductDetail);
        stockRoot.SetActive(!product.IsUnlimited);
        stockValueText.SetText($"あと<color={(product.IsSoldOut ? "#ff0000" : "#4763a4")}>{product.NowStock}</color>/{product.MaxStock}");
        needCostIconView.UpdateRender(product.Purse.Cost.GetThumbPath()).Forget();
        costValueText.SetText(product.IsFree ? "無料" : $"{product.CostCount}");
        if (product.IsFree)
            ShowAsGift();
        ShowBundle(product.Details);
        ShowPayment(order);
        return base.UpdateView(model);
    }

    /// <summary>Shows a free product. The amounts before and after are hidden, because nothing is paid.</summary>
    void ShowAsGift()
    {
        balanceRoot.SetActive(false);
        priceRoot.Place.AnchoredPosition += new Vector2((priceRoot.Parent!.Place.Size.X - priceRoot.Place.Size.X) / 2, 0);
        btns[(int)ShopConfirmButtons.Execute].UpdateText("受け取る");
    }

    /// <summary>Shows the description. A long one scrolls.</summary>
    void ShowDescription(string text)
    {
        detaileValueText.SetText(text);
        Place content = detaileValueText.Object.Parent!.Place;
        content.SizeDelta = content.SizeDelta with { Y = detaileValueText.GetPreferredHeight() };
    }

    void ShowBundle(IReadOnlyList<ProductModel.DetailModel> details)
    {
        itemListRoot.SetActive(details.Count > 1);
        if (details.Count > 1)
            itemListView.Initialize(BundleItemListItemModel.ListOf(details), scrollType: ListView.eScrollType.HorizontalScroll);
        else
            window.Place.Size -= new Vector2(0, itemListRoot.Place.Size.Y);
    }
}

/// <summary>Shows a purchase and its price. The player can view the details of each reward in a bundle.</summary>
public sealed class PopupPurchasePresenter()
    : PopupPresenterBase<PopupPurchaseModel, PopupPurchaseView>("Assets/Prefabs/Popup/Shop/PopupShopPurchaseConfirm.prefab")
{
    protected override Task Setup(PopupPurchaseModel model, PopupPurchaseView view)
    {
        On(view.OnIconClick, position => OpenDetail(model.ProductModel.Details[position]), Se.Select);
        return view.UpdateView(model);
    }

    Task OpenDetail(ProductModel.DetailModel detail) =>
        detail.Reward.Type == RewardType.Chara
            ? Ask<PopupItemDetailPresenter>(new PopupItemDetailModel(detail))
            : OpenRewardDetail(detail.Reward);
}
