namespace VEM.Missions;

/// <summary>Shows the hint about a mission of a campaign.</summary>
public sealed class PopupSpecialMissionInformationPresenter()
    : PopupPresenterBase<PopupSpecialMissionInformationModel, PopupSpecialMissionInformationView>(
        "Assets/Prefabs/Popup/SpecialMission/PopupSpecialMissionInformationView.prefab"
    );
