namespace VEM.Quest;

/// <summary>Shows what each further purchase costs.</summary>
public sealed class PopupStaminaRecoveryStoneCostListPresenter()
    : PopupPresenterBase<PopupStaminaRecoveryStoneCostListModel, PopupStaminaRecoveryStoneCostListView>(
        "Assets/Prefabs/Popup/Common/PopupStaminaRecoveryStoneCostListView.prefab"
    );
