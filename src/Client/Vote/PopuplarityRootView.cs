namespace VEM.Vote;

public sealed class PopuplarityRootView : Component, IView
{
    [FromTemplate]
    public SceneObject SubScreens { get; private set; } = null!;
}
