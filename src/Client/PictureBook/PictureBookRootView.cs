namespace VEM.PictureBook;

public sealed class PictureBookRootView : Component, IView
{
    [FromTemplate]
    public SceneObject SubScreens { get; private set; } = null!;
}
