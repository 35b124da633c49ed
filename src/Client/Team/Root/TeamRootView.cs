namespace VEM.Team;

public sealed class TeamRootView : Component, IView
{
    /// <summary>The views of the team menu, the list of members and the detail pages are built below it.</summary>
    [FromTemplate]
    public SceneObject roots { get; private set; } = null!;
}
