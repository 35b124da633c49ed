namespace VEM.Shop;

public sealed class ShopRootScope : ScreenScope<ShopRootModel, ShopRootView, ShopRootPresenter>;
