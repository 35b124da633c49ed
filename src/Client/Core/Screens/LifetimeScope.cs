namespace VEM.SceneManagement;

/// <summary>What runs a screen.</summary>
public interface IPostInitializable
{
    /// <summary>Starts the screen, once its scope has made it.</summary>
    void PostInitialize();
}

/// <summary>
/// The component at the root of a screen's template. It creates the screen's presenter, starts it, and disposes of it with the template.
/// </summary>
public abstract class LifetimeScope : Component
{
    /// <summary>The screen's presenter; null before its start.</summary>
    public IPostInitializable? EntryPoint { get; private set; }

    protected abstract IPostInitializable CreatePresenter();

    // In Start, because every part of the template is awake by then.
    protected override void Start()
    {
        EntryPoint = CreatePresenter();
        EntryPoint.PostInitialize();
    }

    public override void Dispose() => (EntryPoint as IDisposable)?.Dispose();
}

/// <summary>The scope of the screens that hold others.</summary>
public abstract class ScreenScopeBase : LifetimeScope;
