namespace VEM.Story;

/// <summary>Asks whether to fight an episode's battle.</summary>
public sealed class PopupBattleStoryConfPresenter()
    : PopupPresenterBase<PopupBattleStoryConfModel, PopupBattleStoryConfView>(
        "Assets/Prefabs/Popup/Story/PopupBattleStoryCheckView.prefab"
    );
