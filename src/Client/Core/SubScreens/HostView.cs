namespace VEM.SceneManagement;

/// <summary>The base of views that show sub-screens.</summary>
public abstract class HostView : Component, IView
{
    /// <summary>The parent object of the sub-screens' views.</summary>
    [FromTemplate]
    public SceneObject roots { get; private set; } = null!;
}
