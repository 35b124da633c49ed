namespace VEM.Missions;

public sealed class TrophyRootView : Component, IView
{
    [FromTemplate]
    public SceneObject roots { get; private set; } = null!;
}
