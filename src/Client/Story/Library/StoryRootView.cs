namespace VEM.Story;

public sealed class StoryRootView : Component, IView
{
    [FromTemplate]
    SceneObject subScreens = null!;

    [FromTemplate]
    GuideView guide = null!;

    public SceneObject SubScreens => subScreens;
    public GuideView Guide => guide;
}
