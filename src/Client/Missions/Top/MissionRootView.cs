namespace VEM.Missions;

public sealed class MissionRootView : Component, IView
{
    /// <summary>The sub-screen's view is built below it.</summary>
    [FromTemplate]
    public SceneObject roots { get; private set; } = null!;

    [FromTemplate]
    public GuideView guide { get; private set; } = null!;
}
