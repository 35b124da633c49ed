namespace VEM.Shop;

[FromTemplate]
public sealed class PopupExchangeView : GetProductView
{
    VEMTextLabel productNameValueText = null!;
    ProductPictureView picture = null!;
    Cost haveCountRow = null!;
    Cost stockRow = null!;
    StepCountView stepCountView = null!;
    ConversionNoticeView noticeRoot = null!;

    /// <summary>The item's text, which also says who accepts a gift. Hidden for pieces, and for everything that isn't an item.</summary>
    VEMTextLabel detailText = null!;

    SceneObject noticeBoyText = null!;

    /// <summary>Shows how far the player's best copy of an ornament has grown.</summary>
    SceneObject maxLimitBreakCountRoot = null!;

    VEMTextLabel equipBreakLabel = null!;
    VEMTextLabel maxLimitBreakCountText = null!;
    SceneObject remainingPieceRoot = null!;
    VEMTextLabel remainingText = null!;
    VEMTextLabel remainingCount = null!;
    SceneObject pieceLimitText = null!;
    ButtonWrapper infoBtn = null!;

    public Observable<StepCountBtn> OnStepCountClick => stepCountView.OnClickBtn;

    public Observable<CustomEventData> OnClickIcon => picture.commonIcon.OnClick;

    public Observable<Unit> OnClickInfo => infoBtn.OnClick;

    public override Task UpdateView(IModel model)
    {
        var order = (PopupExchangeModel)model;
        ProductModel product = order.ProductModel;
        picture.commonIcon.Initialize(CustomeEventType.Click);
        picture.Show(product);
        productNameValueText.SetText(product.ProductName);
        infoBtn.Object.SetActive(order.InfoAction is not null);
        haveCountRow.Object.SetActive(product.Main.Reward.Type is not (RewardType.Chara or RewardType.Sister));
        stockRow.Object.SetActive(!product.IsUnlimited);
        pieceLimitText.SetActive(order.IsPieceChangeLimit);
        detailText.Object.SetActive(product.Main is { Reward.Type: RewardType.Item, Need: null });
        detailText.SetText(product.ProductDetail);
        noticeBoyText.SetActive(product.Main.IsBoy);
        ShowOrnament(product.Main);
        UpdateCount(order);
        return base.UpdateView(model);
    }

    /// <summary>Updates everything that depends on the chosen count.</summary>
    public void UpdateCount(PopupExchangeModel order)
    {
        ProductModel product = order.ProductModel;
        stepCountView.UpdateView(order.SelectCount);
        for (var button = StepCountBtn.MinBtn; button < StepCountBtn.Max; button++)
            stepCountView.SetButtonInteractable(button, order.CanStep(button));
        noticeRoot.Show(product.Main, order.SelectCount);
        haveCountRow.ShowChange(product.Main.Reward.HaveCount, order.AfterHaveCount);
        stockRow.ShowChange(product.NowStock, product.NowStock - order.SelectCount, suffix: $"/{product.MaxStock}");
        remainingPieceRoot.SetActive(order.Remaining is not null);
        remainingText.SetText(order.Remaining?.Text ?? "");
        remainingCount.SetText($"{order.Remaining?.Count}");
        ShowPayment(order);
    }

    void ShowOrnament(ProductModel.DetailModel main)
    {
        maxLimitBreakCountRoot.SetActive(main.Reward.EquipData?.equip_part == (int)EquipPartType.Ornaments);
        equipBreakLabel.SetText(main.IsEquipAwake ? "所持最大覚醒強化　" : "所持最大上限解放");
        maxLimitBreakCountText.SetText(
            main.Reward.HaveCount < 1 ? "未所持"
            : main.IsEquipAwake ? $"{main.EquipResonanceCount}/{main.MaxEquipResonanceCount}"
            : $"{main.EquipLimitBreakCount}/{main.EquipMaxLimitBreakCount}"
        );
    }
}
