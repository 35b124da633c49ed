namespace VEM.Events;

/// <summary>Says that a lending is over. What it has earned is shown by the present box's popup.</summary>
public sealed class PopupWorldRaidEventRentalResultPresenter()
    : PopupPresenterBase<PopupWorldRaidEventRentalResultModel, PopupViewBase>(
        "Assets/Prefabs/Popup/Quest/Event/PopupWorldRaidEventRentalRsultView.prefab"
    );

public sealed class PopupWorldRaidEventRentalResultModel : ReadingPopupModel;
