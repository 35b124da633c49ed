namespace VEM.Events;

/// <summary>Tells the player that the lending of a character has ended.</summary>
public sealed class PopupWorldRaidEventRentalResultPresenter()
    : PopupPresenterBase<PopupWorldRaidEventRentalResultModel, PopupViewBase>(
        "Assets/Prefabs/Popup/Quest/Event/PopupWorldRaidEventRentalRsultView.prefab"
    );

public sealed class PopupWorldRaidEventRentalResultModel : ReadingPopupModel;
