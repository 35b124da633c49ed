namespace VEM.Items;

/// <summary>Lets the player choose what to exchange for raid tickets.</summary>
public sealed class PopupItemRecoverySelectPresenter()
    : PopupRecoveryPresenter("Assets/Prefabs/Popup/Common/Recovery/PopupItemRecoverySelectView.prefab");
