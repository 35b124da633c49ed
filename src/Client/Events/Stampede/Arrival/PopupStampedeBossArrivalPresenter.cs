namespace VEM.Events;

public sealed class PopupStampedeBossArrivalPresenter()
    : PopupPresenterBase<PopupStampedeBossArrivalModel, PopupStampedeArrivalBossView>(
        "Assets/Prefabs/Popup/Quest/Event/StampedeEvent/PopupStampedeBossArrivalView.prefab"
    );
