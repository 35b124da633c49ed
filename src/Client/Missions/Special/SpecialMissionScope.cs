namespace VEM.Missions;

public sealed class SpecialMissionScope : ScreenScope<SpecialMissionTopModel, SpecialMissionTopView, SpecialMissionTopPresenter>;
