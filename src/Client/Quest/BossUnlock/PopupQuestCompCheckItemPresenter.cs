namespace VEM.Quest;

/// <summary>Asks whether to spend an item to release a boss.</summary>
public sealed class PopupQuestCompCheckItemPresenter()
    : PopupPresenterBase<PopupQuestCompCheckItemModel, PopupQuestCompCheckItemView>(
        "Assets/Prefabs/Popup/Quest/Camp/PopupQuestCampCheckItemView.prefab"
    );
