namespace VEM.SceneManagement;

/// <summary>What runs a screen.</summary>
public interface IPostInitializable
{
    /// <summary>Starts the screen, once its scope has made it.</summary>
    void PostInitialize();
}

/// <summary>
/// Stands on the root of a screen's template: it makes the presenter that runs the screen, starts it, and disposes of it with the
/// template.
/// </summary>
public abstract class LifetimeScope : Component
{
    /// <summary>The screen's presenter; null before its start.</summary>
    public IPostInitializable? EntryPoint { get; private set; }

    protected abstract IPostInitializable CreatePresenter();

    // At the start and not before, so that every part of the template has woken.
    protected override void Start()
    {
        EntryPoint = CreatePresenter();
        EntryPoint.PostInitialize();
    }

    protected override void OnDestroy() => (EntryPoint as IDisposable)?.Dispose();
}

/// <summary>The scope of the screens that hold others.</summary>
public abstract class ScreenScopeBase : LifetimeScope;
