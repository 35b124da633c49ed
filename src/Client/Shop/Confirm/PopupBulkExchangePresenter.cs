namespace VEM.Shop;

/// <summary>Shows all that a bulk exchange gives and takes.</summary>
public sealed class PopupBulkExchangePresenter()
    : PopupPresenterBase<PopupBulkExchangeModel, PopupBulkExchangeView>("Assets/Prefabs/Popup/Shop/PopupShopBulkExchangeConfirm.prefab");
