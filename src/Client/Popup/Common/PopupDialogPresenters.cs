namespace VEM.Popup;

/// <summary>The plain dialog. Its template is built in, so that it works before anything is downloaded.</summary>
public sealed class PopupDialogPresenter() : PopupDialogPresenterBase("Prefab/Popup/Common/PopupDialog");

/// <summary>A dialog that asks for a decision.</summary>
public sealed class PopupDialogCheckPresenter() : PopupDialogPresenterBase("Assets/Prefabs/Popup/Common/PopupDialogCheck.prefab");

/// <summary>A notice with only a close button.</summary>
public sealed class PopupDialogNoButtonPresenter() : PopupDialogPresenterBase("Assets/Prefabs/Popup/Common/PopupDialogNoButton.prefab");

/// <summary>A dialog that asks for attention.</summary>
public sealed class PopupHeadsUpPresenter() : PopupDialogPresenterBase("Assets/Prefabs/Popup/Common/PopupHeadsUp.prefab");
