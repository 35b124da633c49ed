namespace VEM.Missions;

public sealed class MissionRootScope : ScreenScope<MissionRootModel, MissionRootView, MissionRootPresenter>;
