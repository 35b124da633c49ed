namespace VEM.Items;

/// <summary>Lists the rewards of a <see cref="PopupPresentBoxReciveCheckModel"/>.</summary>
public sealed class PopupPresentBoxRecivePresenter()
    : PopupRewardListPresenter("Assets/Prefabs/Popup/Home/PresentBox/PopupReciveCheckView.prefab");
