namespace VEM.Story;

/// <summary>Asks whether to spend keys on an event's episode.</summary>
public sealed class PopupStoryUnlockedPresenter()
    : PopupPresenterBase<PopupStoryUnlockedModel, PopupStoryUnlockedView>("Assets/Prefabs/Popup/Story/PopupStoryUnlockedView.prefab");
