namespace VEM.Core;

/// <summary>Holds the canvases that stay when the screen changes, and sets how canvases are drawn.</summary>
public sealed class CanvasController : Component
{
    [FromTemplate(Optional = true)]
    public List<Canvas> canvasList = [];

    public void AddCanvas(Canvas canvas) => canvasList.Add(canvas);

    /// <summary>
    /// Sets the mode of the permanent canvases, and of the active ones below a view: <see cref="CanvasMode.Overlay"/> in a battle,
    /// otherwise <see cref="CanvasMode.Camera"/>.
    /// </summary>
    public void SettingCanvas(SceneObject? view, bool isBattle)
    {
        if (view is not null)
        {
            foreach (Canvas canvas in view.GetAllInChildren<Canvas>().Where(canvas => canvas.Object.IsActive))
                Set(canvas, isBattle);
        }
        foreach (Canvas canvas in canvasList)
            Set(canvas, isBattle);
    }

    static void Set(Canvas canvas, bool isBattle) => canvas.Mode = isBattle ? CanvasMode.Overlay : CanvasMode.Camera;
}
