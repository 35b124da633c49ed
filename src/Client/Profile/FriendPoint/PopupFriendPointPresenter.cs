namespace VEM.Profile;

public sealed class PopupFriendPointPresenter()
    : PopupPresenterBase<PopupFriendPointModel, PopupFriendPointView>("Assets/Prefabs/Popup/Friend/PopupFriendPointView.prefab");
