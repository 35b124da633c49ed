namespace VEM.Home;

/// <summary>Asks which battle lesson of the tutorial the player wants to repeat.</summary>
public sealed class PopupRehearsalPresenter() : PopupDialogPresenterBase("Assets/Prefabs/Popup/Home/PopupRehearsal.prefab");
