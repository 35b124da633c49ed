/*
 * Turns the touches of two buttons into streams of ShopType, so that subscribers needn't know the
 * buttons, and shows the model's badges and time limit.
 */
namespace VEM.Shop;

[FromTemplate]
public sealed class ShopTopView : SubViewBase
{
    ButtonWrapper purchaseBtn = null!;
    ButtonWrapper exchangeBtn = null!;
    SceneObject purchaseRecommendRoot = null!;
    VEMTextLabel purchaselimitValueText = null!;

    [FromTemplate]
    public GuideView guide { get; private set; } = null!;

    public Observable<ShopType> OnClickBtn => OnEither(button => button.OnClick);

    /// <summary>Raised when the pointer moves over a button, or a finger rests on it.</summary>
    public Observable<ShopType> OnPoint => OnEither(button => button.OnEnter).Merge(OnEither(button => button.OnHold));

    public Observable<ShopType> OnExit => OnEither(button => button.OnExit);

    public void UpdateView(ShopTopModel model)
    {
        purchaseBtn.UpdateBadge(model.PurchaseNew);
        exchangeBtn.UpdateBadge(model.ExchangeNew);
        // An empty text means that there is no limited offer, so the recommendation is hidden too.
        purchaseRecommendRoot.SetActive(!string.IsNullOrEmpty(model.PurchaseLimitTimeText));
        purchaselimitValueText.SetTextOrHide(model.PurchaseLimitTimeText);
    }

    /// <summary>
    /// Tags the events of each button with its list: a click on exchangeBtn arrives as
    /// ShopType.Exchange. The event's own value is dropped, so streams of different T can be
    /// merged, as OnPoint does.
    /// </summary>
    Observable<ShopType> OnEither<T>(Func<ButtonWrapper, Observable<T>> touches) =>
        touches(purchaseBtn).Select(_ => ShopType.Purchase).Merge(touches(exchangeBtn).Select(_ => ShopType.Exchange));
}
