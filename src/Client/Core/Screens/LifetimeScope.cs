namespace VEM.SceneManagement;

/// <summary>A presenter that can start its screen.</summary>
public interface IPostInitializable
{
    /// <summary>Starts the screen. It is called when the presenter has been created.</summary>
    void PostInitialize();
}

/// <summary>
/// The component at the root of a screen's template. It creates the screen's presenter, starts it, and disposes of it with the template.
/// </summary>
public abstract class LifetimeScope : Component
{
    /// <summary>The screen's presenter; null until it is created.</summary>
    public IPostInitializable? EntryPoint { get; private set; }

    protected abstract IPostInitializable CreatePresenter();

    // Create the presenter here and not in `Awake`, because some parts of the template may not be awake yet.
    protected override void Start()
    {
        EntryPoint = CreatePresenter();
        EntryPoint.PostInitialize();
    }

    public override void Dispose() => (EntryPoint as IDisposable)?.Dispose();
}

/// <summary>The base of <see cref="ScreenScope{TModel, TView, TPresenter}"/> that doesn't depend on the screen's types.</summary>
public abstract class ScreenScopeBase : LifetimeScope;
