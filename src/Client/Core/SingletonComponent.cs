namespace VEM.Core;

/// <summary>A manager that exists only once: the first instance stays, later ones destroy themselves.</summary>
public abstract class SingletonComponent<T> : Component
    where T : SingletonComponent<T>
{
    static T? instance;

    /// <summary>The manager. If none is known, the active objects are searched. Null, with an error in the log, if there is none.</summary>
    public static T Instance
    {
        get
        {
            if (!GetInstanceEnable())
                instance = GameLoop.IsRunning ? FindActive(GameLoop.Current.Stage.Root) : null;
            if (instance is null)
                VEMDebug.LogError($"{typeof(T).Name} is nothing");
            return instance!;
        }
    }

    /// <summary>The known manager, or null. Nothing is searched or logged.</summary>
    public static T? Existing => GetInstanceEnable() ? instance : null;

    /// <summary>Whether a manager is known. Nothing is searched.</summary>
    public static bool GetInstanceEnable() => instance is { IsDestroyed: false };

    protected override void Awake()
    {
        if (!CheckInstance())
            Destroy();
    }

    public bool CheckInstance()
    {
        if (!GetInstanceEnable())
            instance = (T)this;
        return instance == this;
    }

    static T? FindActive(SceneObject scene)
    {
        if (!scene.IsActive)
            return null;
        if (scene.Get<T>() is { } found)
            return found;
        return scene.Children.Select(FindActive).FirstOrDefault(each => each is not null);
    }
}
