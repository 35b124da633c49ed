namespace VEM.Story;

/// <summary>Tells what opens a story or an episode.</summary>
public sealed class PopupStoryReleaseConditionPresenter()
    : PopupPresenterBase<PopupStoryReleaseConditionModel, PopupStoryReleaseConditionView>(
        "Assets/Prefabs/Popup/Story/PopupReleaseConditionView.prefab"
    );
