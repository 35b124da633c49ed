namespace VEM.Quest;

public sealed class PopupFinisRecoveryPresenter()
    : PopupPresenterBase<PopupFinisRecoveryModel, PopupFinisRecoveryView>("Assets/Prefabs/Popup/Quest/Tower/PopupFinisRecovery.prefab");
