namespace VEM.Story;

/// <summary>Shows what the first reading of an episode has brought.</summary>
public sealed class PopupStoryReciveRewardPresenter()
    : PopupPresenterBase<PopupStoryReciveRewardModel, PopupStoryReciveRewardView>(
        "Assets/Prefabs/Popup/Story/PopupStoryReciveRewardView.prefab"
    );
