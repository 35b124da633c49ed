/*
 * Gives the presenter the template's object under which sub-screens are hosted.
 */
namespace VEM.Equipment;

public sealed class EquipRootView : Component, IView
{
    [FromTemplate]
    public SceneObject SubScreens { get; private set; } = null!;
}
