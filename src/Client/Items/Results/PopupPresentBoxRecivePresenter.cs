namespace VEM.Items;

/// <summary>Lists what a <see cref="PopupPresentBoxReciveCheckModel"/> tells of.</summary>
public sealed class PopupPresentBoxRecivePresenter()
    : PopupRewardListPresenter("Assets/Prefabs/Popup/Home/PresentBox/PopupReciveCheckView.prefab");
