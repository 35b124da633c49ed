namespace VEM.Missions;

public sealed class TrophyLifetimeScope : ScreenScope<TrophyRootModel, TrophyRootView, TrophyRootPresenter>;
