namespace VEM.Core;

/// <summary>The base of components of which there is only one: the first instance stays, later ones destroy themselves.</summary>
public abstract class SingletonComponent<T> : Component
    where T : SingletonComponent<T>
{
    static T? instance;

    /// <summary>
    /// The only instance. If it isn't known yet, it is searched among the active objects. If there is none, an error is logged and the
    /// result is null.
    /// </summary>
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

    /// <summary>The only instance, or null. Nothing is searched or logged.</summary>
    public static T? Existing => GetInstanceEnable() ? instance : null;

    /// <summary>Returns whether there is an instance. Nothing is searched.</summary>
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
