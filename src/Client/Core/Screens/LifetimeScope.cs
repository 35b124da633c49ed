using Microsoft.Extensions.DependencyInjection;

namespace VEM.SceneManagement;

/// <summary>What a screen begins with, once its scope has been built.</summary>
public interface IPostInitializable
{
    void PostInitialize();
}

/// <summary>
/// Stands on the root of a screen's template: it makes the screen's model, view and presenter, starts the presenter, and
/// ends them with the template.
/// </summary>
public abstract class LifetimeScope : Component
{
    ServiceProvider? services;
    Type? entryPoint;

    /// <summary>What runs the screen; none before its start.</summary>
    public IPostInitializable? EntryPoint { get; private set; }

    /// <summary>Registers what the screen consists of.</summary>
    protected abstract void Configure(IServiceCollection builder);

    /// <summary>Names the presenter that runs the screen.</summary>
    protected void RegisterEntryPoint<T>(IServiceCollection builder)
        where T : class, IPostInitializable
    {
        builder.AddSingleton<T>();
        entryPoint = typeof(T);
    }

    // At the start and not before, so that every part of the template has woken.
    protected override void Start()
    {
        var builder = new ServiceCollection();
        Configure(builder);
        services = builder.BuildServiceProvider();
        EntryPoint = entryPoint is null ? null : (IPostInitializable)services.GetRequiredService(entryPoint);
        EntryPoint?.PostInitialize();
    }

    protected override void OnDestroy() => services?.Dispose();
}

/// <summary>The scope of the screens that hold others.</summary>
public abstract class ScreenScopeBase : LifetimeScope;
