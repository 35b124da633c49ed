namespace VEM.Quest;

/// <summary>Lists the rules that hold in a stage's battles.</summary>
public class PopupFieldEffectPresenter()
    : PopupPresenterBase<PopupFieldEffectModel, PopupFieldEffectView>("Assets/Prefabs/Popup/Quest/PopupFieldEffect.prefab");
