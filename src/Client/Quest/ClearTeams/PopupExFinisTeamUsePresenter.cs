namespace VEM.Quest;

/// <summary>Shows the player's team above the one that would replace it.</summary>
public sealed class PopupExFinisTeamUsePresenter()
    : PopupPresenterBase<PopupExFinisTeamUseModel, PopupExFinisTeamUseView>(
        "Assets/Prefabs/Popup/Quest/Tower/PopupExFinisTeamUseView.prefab"
    );
