namespace VEM.Events;

public sealed class PopupEventThemeCharaListPresenter()
    : PopupPresenterBase<PopupEventThemeCharaListModel, PopupEventThemeCharaListView>(
        "Assets/Prefabs/Popup/Quest/Theme/PopupEventThemeCharaListView.prefab"
    );
