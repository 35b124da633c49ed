namespace VEM.Items;

public sealed class WarehouseRootView : Component, IView
{
    /// <summary>The sub-screen's view is built below it.</summary>
    [FromTemplate]
    public SceneObject roots { get; private set; } = null!;
}
