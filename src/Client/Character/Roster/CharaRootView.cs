namespace VEM.Character;

public sealed class CharaRootView : Component, IView
{
    /// <summary>The views of the roster and of the detail pages are built below it.</summary>
    [FromTemplate]
    public SceneObject roots { get; private set; } = null!;
}
