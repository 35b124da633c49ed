namespace VEM.SceneManagement;

/// <summary>A sub-screen's view that fades in and is gone at once. Views with an entrance of their own override that.</summary>
public abstract class SubViewBase : Component, IBaseSubView
{
    bool isShown;

    public virtual void Initialize() { }

    public virtual Task Show()
    {
        // Pages that share the view change without a blink.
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
