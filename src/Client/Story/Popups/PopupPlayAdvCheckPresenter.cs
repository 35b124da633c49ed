namespace VEM.Story;

/// <summary>Asks whether to play an episode, with voices or without.</summary>
public sealed class PopupPlayAdvCheckPresenter()
    : PopupPresenterBase<PopupPlayAdvCheckModel, PopupPlayAdvCheckView>("Assets/Prefabs/Popup/Story/PopupPlayAdvCheckView.prefab");
