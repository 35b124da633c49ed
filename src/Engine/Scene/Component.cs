namespace VEM.Engine;

/// <summary>What makes a scene object do something. The loop calls these methods, in this order.</summary>
public abstract class Component
{
    bool enabled = true;
    List<Routine>? routines;

    public SceneObject Object { get; internal set; } = null!;
    public Place Place => Object.Place;

    /// <summary>Whether the component itself is switched on; its object may still be inactive.</summary>
    public bool Enabled
    {
        get => enabled;
        set
        {
            if (enabled == value)
                return;
            enabled = value;
            Object?.Refresh(this);
        }
    }

    /// <summary>Whether it takes part in frames now.</summary>
    public bool IsRunning { get; internal set; }
    public bool IsDestroyed { get; internal set; }

    /// <summary>Cancelled when the object ends: pass it to everything awaited for the object's sake.</summary>
    public CancellationToken Gone => Object.Gone;

    internal bool HasWoken { get; set; }
    internal bool HasStarted { get; set; }
    internal ComponentKind Kind { get; }

    /// <summary>The frame lists that hold the component now.</summary>
    internal FrameLists Lists { get; set; }

    protected Component() => Kind = ComponentKind.Of(GetType());

    /// <summary>Once, before instantiating returns; for an inactive object at its first activation.</summary>
    protected internal virtual void Awake() { }

    protected internal virtual void OnEnable() { }

    /// <summary>Once, before the component's first frame.</summary>
    protected internal virtual void Start() { }

    /// <summary>Every 1/30 s of game time.</summary>
    protected internal virtual void FixedUpdate() { }

    protected internal virtual void Update() { }

    /// <summary>After every component's <see cref="Update"/> and after motions and skeletons.</summary>
    protected internal virtual void LateUpdate() { }

    protected internal virtual void OnDisable() { }

    protected internal virtual void OnDestroy() { }

    /// <summary>
    /// Runs work, up to its first wait at once. The token that it must pass to its waits is cancelled when the object is hidden or
    /// destroyed, or the routine stopped. On a hidden object nothing starts.
    /// </summary>
    public Routine StartRoutine(Func<CancellationToken, Task> work)
    {
        var routine = new Routine();
        if (!Object.IsActive || IsDestroyed)
            return routine;
        (routines ??= []).RemoveAll(each => !each.IsRunning);
        routines.Add(routine);
        routine.Start(work);
        return routine;
    }

    /// <summary>Stops all routines that this component has started.</summary>
    public void StopRoutines()
    {
        if (routines is not { } running)
            return;
        routines = null;
        foreach (Routine routine in running)
            routine.Stop();
    }

    /// <summary>Takes this component alone off its object.</summary>
    public void Destroy() => Object.Remove(this);
}

[Flags]
enum FrameLists : byte
{
    None = 0,
    Fixed = 1,
    Update = 2,
    Late = 4,
}

/// <summary>Which frame callbacks a component type has, so that the loop calls no empty ones.</summary>
sealed class ComponentKind
{
    static readonly Dictionary<Type, ComponentKind> kinds = [];

    public FrameLists Lists { get; private init; }

    public static ComponentKind Of(Type type)
    {
        lock (kinds)
        {
            if (!kinds.TryGetValue(type, out ComponentKind? kind))
            {
                kind = new ComponentKind
                {
                    Lists =
                        (Overrides(type, nameof(Component.FixedUpdate)) ? FrameLists.Fixed : 0)
                        | (Overrides(type, nameof(Component.Update)) ? FrameLists.Update : 0)
                        | (Overrides(type, nameof(Component.LateUpdate)) ? FrameLists.Late : 0),
                };
                kinds.Add(type, kind);
            }
            return kind;
        }
    }

    static bool Overrides(Type type, string method) =>
        type.GetMethod(
            method,
            System.Reflection.BindingFlags.Instance | System.Reflection.BindingFlags.Public | System.Reflection.BindingFlags.NonPublic,
            []
        )!.DeclaringType != typeof(Component);
}
