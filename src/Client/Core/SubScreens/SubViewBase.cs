namespace VEM.SceneManagement;

/// <summary>
/// The view of a sub-screen. It fades in, and disappears without an animation. Override <c>Show</c> and <c>Hide</c> to change that.
/// </summary>
public abstract class SubViewBase : Component, IBaseSubView
{
    bool isShown;

    /// <summary>
    /// Tells which clicks were meant for the previous sub-screen. Call its <c>Begin</c> if the buttons appear later than the sub-screen, or
    /// once more.
    /// </summary>
    protected internal EarlyTapGuard Guard { get; internal set; } = new();

    public virtual void Initialize() { }

    public virtual Task Show()
    {
        // No fade between sub-screens that share this view.
        if (!isShown)
            UIUtility.Fade(Object.GetOrAdd<CanvasGroup>().Object, UIUtility.CommonTime, from: 0, to: 1);
        isShown = true;
        return Task.CompletedTask;
    }

    public virtual Task Hide()
    {
        isShown = false;
        return Task.CompletedTask;
    }
}
