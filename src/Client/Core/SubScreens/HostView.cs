namespace VEM.SceneManagement;

/// <summary>The view of a scene that consists of sub-screens.</summary>
public abstract class HostView : Component, IView
{
    /// <summary>The sub-screens' views are built below it.</summary>
    [FromTemplate]
    public SceneObject roots { get; private set; } = null!;
}
