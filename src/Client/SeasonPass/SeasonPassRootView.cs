/*
 * Holds the scene object that the root presenter passes to Host.
 */
namespace VEM.SeasonPass;

public sealed class SeasonPassRootView : Component, IView
{
    [FromTemplate]
    public SceneObject roots { get; private set; } = null!;
}
