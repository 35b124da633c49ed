namespace VEM.Core;

/// <summary>Keeps canvases that outlive screens and sets how they are drawn.</summary>
public sealed class CanvasController : Component
{
    [FromTemplate(Optional = true)]
    public List<Canvas> canvasList = [];

    public void AddCanvas(Canvas canvas) => canvasList.Add(canvas);

    /// <summary>Sets the kept canvases, and the active ones below a view: over everything in a battle, else before the camera of the screens.</summary>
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
