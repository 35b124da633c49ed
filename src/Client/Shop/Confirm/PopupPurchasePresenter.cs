namespace VEM.Shop;

/// <summary>Shows a purchase and its price. What a bundle holds can be looked at one by one.</summary>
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
