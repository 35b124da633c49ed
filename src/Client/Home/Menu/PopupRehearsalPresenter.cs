namespace VEM.Home;

/// <summary>Which of the tutorial's lessons the player wants to take again.</summary>
public sealed class PopupRehearsalPresenter() : PopupDialogPresenterBase("Assets/Prefabs/Popup/Home/PopupRehearsal.prefab");
