namespace VEM.Shop;

public sealed class ShopRootView : Component, IView
{
    /// <summary>The views of the top, the list and the details are built below it.</summary>
    [FromTemplate]
    public SceneObject roots { get; private set; } = null!;
}
