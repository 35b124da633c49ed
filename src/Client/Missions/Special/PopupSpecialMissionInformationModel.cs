namespace VEM.Missions;

public sealed class PopupSpecialMissionInformationModel(string infomation)
    : PopupModel(PopupLayer.First, PopupButtons.Cross, autoHide: true)
{
    public string Infomation => infomation;
}
