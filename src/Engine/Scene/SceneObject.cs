using System.Numerics;

namespace VEM.Engine;

/// <summary>
/// A named object with a place, components, and children in drawing order. It becomes active when it is somewhere below the stage.
/// </summary>
public sealed class SceneObject
{
    internal const string NoLayer = "Default";

    readonly List<SceneObject> children = [];
    readonly List<Component> components = [];
    CancellationTokenSource? gone;
    bool active = true;

    public SceneObject(string name = "", SceneObject? parent = null)
    {
        Name = name;
        Place = new Place(this);
        if (parent is not null)
            SetParent(parent);
    }

    public string Name { get; set; }

    /// <summary>A tag for <see cref="Stage.FindByTag"/>.</summary>
    public string Tag { get; set; } = "";

    /// <summary>Determines which cameras show it and everything below it, in a <see cref="World"/>.</summary>
    public string Layer { get; set; } = NoLayer;
    public Place Place { get; }
    public SceneObject? Parent { get; private set; }
    public IReadOnlyList<SceneObject> Children => children;
    public IReadOnlyList<Component> Components => components;

    internal List<SceneObject> ChildList => children;
    internal List<Component> ComponentList => components;

    /// <summary>Where the object was defined, for messages. Set by templates.</summary>
    public string? Source { get; set; }

    public bool IsDestroyed { get; private set; }

    /// <summary>Whether the object is somewhere below the stage.</summary>
    internal bool IsOnStage { get; private set; }

    /// <summary>Whether it has already been reached when a frame was drawn.</summary>
    internal bool WasDrawn { get; set; }

    /// <summary>Whether the object itself is active; see <see cref="IsActive"/>.</summary>
    public bool ActiveSelf
    {
        get => active;
        set
        {
            if (active == value || IsDestroyed)
                return;
            active = value;
            Parent?.LayoutChanged();
            Spread();
        }
    }

    /// <summary>Whether the object and all its parents are active, up to the stage.</summary>
    public bool IsActive { get; private set; }

    /// <summary>Cancelled when the object is destroyed.</summary>
    public CancellationToken Gone
    {
        get
        {
            if (IsDestroyed)
                return new CancellationToken(true);
            return (gone ??= new CancellationTokenSource()).Token;
        }
    }

    public void SetActive(bool value) => ActiveSelf = value;

    // Tree ---------------------------------------------------------------------------------------------------------

    public void SetParent(SceneObject? parent, int index = -1)
    {
        if (parent is not null && (parent == this || parent.IsBelow(this)))
            throw new InvalidOperationException($"{Name} can't stand below itself.");
        SceneObject? before = Parent;
        before?.children.Remove(this);
        before?.LayoutChanged();
        Parent = parent;
        if (parent is not null)
        {
            parent.children.Insert(index < 0 ? parent.children.Count : Math.Min(index, parent.children.Count), this);
            parent.LayoutChanged();
        }
        Place.Invalidate();
        Spread();
    }

    /// <summary>Moves the object to another parent. It keeps its position on the stage.</summary>
    public void SetParentInPlace(SceneObject parent)
    {
        Vector3 position = Place.Position;
        SetParent(parent);
        Place.Position = position;
    }

    /// <summary>The index among the parent's children. Later ones are drawn on top of earlier ones.</summary>
    public int SiblingIndex
    {
        get => Parent?.children.IndexOf(this) ?? 0;
        set
        {
            if (Parent is null)
                return;
            Parent.children.Remove(this);
            Parent.children.Insert(Math.Clamp(value, 0, Parent.children.Count), this);
            Parent.LayoutChanged();
        }
    }

    public void SetAsFirstSibling() => SiblingIndex = 0;

    public void SetAsLastSibling() => SiblingIndex = int.MaxValue;

    public bool IsBelow(SceneObject other)
    {
        for (SceneObject? each = Parent; each is not null; each = each.Parent)
        {
            if (each == other)
                return true;
        }
        return false;
    }

    /// <summary>A child by its name, or a lower one by a path such as <c>Lane0/Note</c>, including hidden ones.</summary>
    public SceneObject? Child(ReadOnlySpan<char> path)
    {
        int cut = path.IndexOf('/');
        foreach (SceneObject child in children)
        {
            if (!(cut < 0 ? path : path[..cut]).SequenceEqual(child.Name))
                continue;
            if ((cut < 0 ? child : child.Child(path[(cut + 1)..])) is { } found)
                return found;
        }
        return null;
    }

    // Components ---------------------------------------------------------------------------------------------------

    public T Add<T>()
        where T : Component, new()
    {
        var component = new T();
        Add(component);
        return component;
    }

    public void Add(Component component)
    {
        component.Object = this;
        components.Add(component);
        if (IsActive)
            Wake(component);
        Refresh(component);
    }

    internal void Remove(Component component)
    {
        if (component.IsDestroyed)
            return;
        Leave(component);
        components.Remove(component);
    }

    public T? Get<T>()
        where T : class
    {
        foreach (Component component in components)
        {
            if (component is T found)
                return found;
        }
        return null;
    }

    public T GetOrAdd<T>()
        where T : Component, new() => Get<T>() ?? Add<T>();

    /// <summary>The first match on this object or below it, in the order of the tree.</summary>
    /// <param name="activeOnly">Ignores objects below this one that are not active.</param>
    public T? GetInChildren<T>(bool activeOnly = false)
        where T : class
    {
        if (Get<T>() is { } own)
            return own;
        foreach (SceneObject child in children)
        {
            if ((child.active || !activeOnly) && child.GetInChildren<T>(activeOnly) is { } found)
                return found;
        }
        return null;
    }

    /// <summary>All matches on this object and below it, in the order of the tree.</summary>
    /// <param name="activeOnly">Ignores objects below this one that are not active.</param>
    public List<T> GetAllInChildren<T>(bool activeOnly = false)
        where T : class
    {
        var found = new List<T>();
        Collect(found, activeOnly);
        return found;
    }

    void Collect<T>(List<T> found, bool activeOnly)
        where T : class
    {
        foreach (Component component in components)
        {
            if (component is T match)
                found.Add(match);
        }
        foreach (SceneObject child in children)
        {
            if (child.active || !activeOnly)
                child.Collect(found, activeOnly);
        }
    }

    /// <summary>The nearest match on this object or above it.</summary>
    public T? GetInParents<T>()
        where T : class
    {
        for (SceneObject? each = this; each is not null; each = each.Parent)
        {
            if (each.Get<T>() is { } found)
                return found;
        }
        return null;
    }

    // Life ---------------------------------------------------------------------------------------------------------

    /// <summary>Destroys the object at the end of this frame.</summary>
    public void Destroy()
    {
        if (IsDestroyed)
            return;
        if (GameLoop.IsRunning && IsOnStage)
            GameLoop.Current.Stage.DestroyLater(this);
        else
            DestroyNow();
    }

    /// <summary>Destroys the object and everything below it immediately.</summary>
    public void DestroyNow()
    {
        if (IsDestroyed)
            return;
        SceneObject? parent = Parent;
        End();
        parent?.children.Remove(this);
        parent?.LayoutChanged();
    }

    void End()
    {
        IsDestroyed = true;
        IsActive = false;
        foreach (SceneObject child in children.ToArray())
            child.End();
        foreach (Component component in components.ToArray())
            Leave(component);
        if (gone is not null)
        {
            GameLoop.Current.Guard(gone.Cancel);
            gone.Dispose();
            gone = null;
        }
        Parent = null;
    }

    internal void PutOnStage()
    {
        IsOnStage = true;
        Spread();
    }

    /// <summary>
    /// Updates the state of this object and everything below it after a change of <see cref="ActiveSelf"/> or of the parent.
    /// </summary>
    void Spread()
    {
        if (IsDestroyed)
            return;
        bool onStage = Parent?.IsOnStage ?? IsOnStage;
        bool activeNow = onStage && active && (Parent?.IsActive ?? true);
        if (onStage == IsOnStage && activeNow == IsActive)
            return;
        IsOnStage = onStage;
        bool changed = activeNow != IsActive;
        IsActive = activeNow;
        if (changed && activeNow)
            WakeAll();
        if (changed)
        {
            for (int i = 0; i < components.Count; i++)
                Refresh(components[i]);
        }
        for (int i = 0; i < children.Count; i++)
            children[i].Spread();
    }

    void WakeAll()
    {
        for (int i = 0; i < components.Count; i++)
            Wake(components[i]);
    }

    static void Wake(Component component)
    {
        if (component.HasWoken)
            return;
        component.HasWoken = true;
        GameLoop.Current.Guard(component.Awake);
    }

    internal void Refresh(Component component)
    {
        if (!IsActive)
            component.StopRoutines();
        bool runs = IsActive && component.Enabled && !component.IsDestroyed;
        if (runs == component.IsRunning)
            return;
        component.IsRunning = runs;
        if (runs)
        {
            GameLoop.Current.Stage.Enter(component);
            GameLoop.Current.Guard(component.OnEnable);
        }
        else
        {
            GameLoop.Current.Guard(component.OnDisable);
        }
    }

    static void Leave(Component component)
    {
        if (component.IsRunning)
        {
            component.IsRunning = false;
            GameLoop.Current.Guard(component.OnDisable);
        }
        component.IsDestroyed = true;
        component.StopRoutines();
        if (component.HasWoken)
            GameLoop.Current.Guard(component.OnDestroy);
        GameLoop.Current.Guard(component.Dispose);
    }

    /// <summary>Tells the layout components of this object that a child was added, removed or resized.</summary>
    internal void LayoutChanged()
    {
        foreach (Component component in components)
        {
            if (component is IArrangement arrangement)
                GameLoop.Current.Stage.ArrangeLater(arrangement);
        }
    }

    public override string ToString() => Parent is null ? Name : $"{Parent}/{Name}";
}
