namespace VEM.Team;

public sealed class TeamRootView : HostView;
