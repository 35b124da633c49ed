namespace VEM.Team;

public sealed class TeamRootLifetimeScope : ScreenScope<TeamRootModel, TeamRootView, TeamRootPresenter>;
