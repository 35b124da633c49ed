namespace VEM.Character;

/// <summary>Tells how a character awakens.</summary>
public sealed class PopupAwakeningPresenter()
    : PopupPresenterBase<PopupAwakeningModel, PopupAwakeningView>("Assets/Prefabs/Popup/Preaparation/Chara/PopupAwakening.prefab");
