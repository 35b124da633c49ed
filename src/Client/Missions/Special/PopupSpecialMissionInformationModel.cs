namespace VEM.Missions;

public sealed class PopupSpecialMissionInformationModel(string infomation)
    : PopupModel(PopupLayer.First, [DialogButton.Close], [Se.Cancel], autoHide: true)
{
    public string Infomation => infomation;
}
