namespace VEM.Missions;

/// <summary>Says more about a mission of a campaign.</summary>
public sealed class PopupSpecialMissionInformationPresenter()
    : PopupPresenterBase<PopupSpecialMissionInformationModel, PopupSpecialMissionInformationView>(
        "Assets/Prefabs/Popup/SpecialMission/PopupSpecialMissionInformationView.prefab"
    );
