namespace VEM.Events;

/// <summary>Tells the player that the lending of a character has ended. The present box's popup shows the earnings.</summary>
public sealed class PopupWorldRaidEventRentalResultPresenter()
    : PopupPresenterBase<PopupWorldRaidEventRentalResultModel, PopupViewBase>(
        "Assets/Prefabs/Popup/Quest/Event/PopupWorldRaidEventRentalRsultView.prefab"
    );

public sealed class PopupWorldRaidEventRentalResultModel : ReadingPopupModel;
