namespace VEM.Engine;

/// <summary>The behaviour of a scene object. The loop calls these methods in this order.</summary>
public abstract class Component : IDisposable
{
    bool enabled = true;
    List<Routine>? routines;

    public SceneObject Object { get; internal set; } = null!;
    public Place Place => Object.Place;

    /// <summary>Whether the component itself is enabled. Its object can still be inactive.</summary>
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

    /// <summary>Whether it is currently updated in each frame.</summary>
    public bool IsRunning { get; internal set; }
    public bool IsDestroyed { get; internal set; }

    /// <summary>Cancelled when the object is destroyed. Pass it to everything that is awaited for the object.</summary>
    public CancellationToken Gone => Object.Gone;

    internal bool HasWoken { get; set; }
    internal bool HasStarted { get; set; }
    internal ComponentKind Kind { get; }

    /// <summary>The frame lists that currently contain the component.</summary>
    internal FrameLists Lists { get; set; }

    protected Component() => Kind = ComponentKind.Of(GetType());

    /// <summary>
    /// Called once, before the object's instantiation returns. For an inactive object, it is called when it is first activated.
    /// </summary>
    protected internal virtual void Awake() { }

    protected internal virtual void OnEnable() { }

    /// <summary>Called once, before the component's first frame.</summary>
    protected internal virtual void Start() { }

    /// <summary>Called every 1/30 s of game time.</summary>
    protected internal virtual void FixedUpdate() { }

    protected internal virtual void Update() { }

    /// <summary>Called after every component's <see cref="Update"/>, and after animations and skeletons.</summary>
    protected internal virtual void LateUpdate() { }

    protected internal virtual void OnDisable() { }

    protected internal virtual void OnDestroy() { }

    /// <summary>
    /// Frees what the component itself holds. Called last, also when it has never been active. The components below it have freed theirs.
    /// </summary>
    public virtual void Dispose() { }

    /// <summary>
    /// Starts work, which runs immediately up to its first wait. The work must pass the token to everything that it awaits: it is cancelled
    /// when the object is hidden or destroyed, or when the routine is stopped. On a hidden object nothing is started.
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

    /// <summary>Stops all routines of this component.</summary>
    public void StopRoutines()
    {
        if (routines is not { } running)
            return;
        routines = null;
        foreach (Routine routine in running)
            routine.Stop();
    }

    /// <summary>Removes only this component from its object.</summary>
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

/// <summary>Which frame callbacks a type of component implements, so that the loop doesn't call empty ones.</summary>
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
