namespace VEM.Shop;

/// <summary>Asks whether the player wants items that will soon expire.</summary>
public sealed class PopupShopItemExpirationWarningPresenter()
    : PopupItemExpirationWarningPresenter("Assets/Prefabs/Popup/Shop/PopupShopItemExpirationWarning.prefab");
