namespace VEM.Shop;

public sealed class PopupRecommendPresenter : PopupPresenterBase;
