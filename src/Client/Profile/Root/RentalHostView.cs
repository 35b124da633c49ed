namespace VEM.Profile;

public sealed class RentalHostView : Component, IView
{
    /// <summary>The sub-screens' views are built below it.</summary>
    [FromTemplate]
    public SceneObject roots { get; private set; } = null!;
}
