using System.Numerics;

namespace VEM.Engine;

/// <summary>Arranges the children of its object. It is called before drawing, in frames in which something has changed.</summary>
public interface IArrangement
{
    void Arrange();
}

/// <summary>The root of all scene objects, with the lists of everything that is updated in each frame.</summary>
public sealed class Stage : IDisposable
{
    /// <summary>The size of the stage in units. It is scaled to fit the window.</summary>
    public static readonly Vector2 Size = new(1280, 720);

    readonly List<Component> starting = [];
    readonly FrameList fixedUpdating = new(FrameLists.Fixed, static component => component.FixedUpdate());
    readonly FrameList updating = new(FrameLists.Update, static component => component.Update());
    readonly FrameList lateUpdating = new(FrameLists.Late, static component => component.LateUpdate());
    readonly List<SceneObject> ending = [];
    readonly HashSet<IArrangement> arranging = [];

    internal Stage()
    {
        Root = new SceneObject("Stage");
        Root.Place.SizeDelta = Size;
    }

    public SceneObject Root { get; }
    public CanvasLayers Layers { get; } = new();

    /// <summary>The filters for the whole picture, in this order. Overlay canvases are not affected.</summary>
    public List<IScreenFilter> Filters { get; } = [];

    /// <summary>The enabled cameras, in drawing order.</summary>
    internal List<GameCamera> Cameras { get; } = [];

    internal List<Occluder> Covers { get; } = [];

    /// <summary>An active object anywhere on the stage, by its name or by the end of its path, such as <c>PlayerRoot/Lane0</c>.</summary>
    public SceneObject? Find(string path) => Search(Root, path, static (scene, path) => scene.Child(path));

    /// <summary>The first active object with a tag.</summary>
    public SceneObject? FindByTag(string tag) => Search(Root, tag, static (scene, tag) => scene.Tag == tag ? scene : null);

    static SceneObject? Search(SceneObject scene, string word, Func<SceneObject, string, SceneObject?> pick)
    {
        if (pick(scene, word) is { IsActive: true } picked)
            return picked;
        foreach (SceneObject child in scene.ChildList)
        {
            if (child.IsActive && Search(child, word, pick) is { } found)
                return found;
        }
        return null;
    }

    internal void Open() => Root.PutOnStage();

    internal void Enter(Component component)
    {
        if (!component.HasStarted)
            starting.Add(component);
        fixedUpdating.Enter(component);
        updating.Enter(component);
        lateUpdating.Enter(component);
    }

    internal void RunStarts()
    {
        // The list can grow meanwhile: components that are created in a Start are also started before the updates of this frame.
        for (int i = 0; i < starting.Count; i++)
        {
            Component component = starting[i];
            if (component.HasStarted || !component.IsRunning)
                continue;
            component.HasStarted = true;
            GameLoop.Current.Guard(component.Start);
        }
        starting.Clear();
    }

    internal void RunFixedUpdates()
    {
        RunStarts();
        fixedUpdating.Run();
    }

    internal void RunUpdates() => updating.Run();

    internal void RunLateUpdates() => lateUpdating.Run();

    internal void ArrangeLater(IArrangement arrangement) => arranging.Add(arrangement);

    /// <summary>Updates all layouts. One can change the size that another one above depends on.</summary>
    internal void Arrange()
    {
        for (int round = 0; round < 8 && arranging.Count > 0; round++)
        {
            IArrangement[] now = [.. arranging];
            arranging.Clear();
            // The lowest first, because the ones above need their sizes.
            foreach (IArrangement arrangement in now.OrderByDescending(Depth))
                GameLoop.Current.Guard(arrangement.Arrange);
        }
        arranging.Clear();
    }

    static int Depth(IArrangement arrangement)
    {
        int depth = 0;
        for (SceneObject? each = (arrangement as Component)?.Object; each is not null; each = each.Parent)
            depth++;
        return depth;
    }

    internal void DestroyLater(SceneObject scene) => ending.Add(scene);

    internal void RunDestructions()
    {
        for (int i = 0; i < ending.Count; i++)
            ending[i].DestroyNow();
        ending.Clear();
    }

    public void Dispose() => Root.DestroyNow();
}

/// <summary>The running components that implement one of the frame callbacks.</summary>
sealed class FrameList(FrameLists mark, Action<Component> step)
{
    readonly List<Component> components = [];

    public void Enter(Component component)
    {
        if ((component.Kind.Lists & mark) == 0 || (component.Lists & mark) != 0)
            return;
        component.Lists |= mark;
        components.Add(component);
    }

    public void Run()
    {
        int kept = 0;
        int count = components.Count;
        for (int i = 0; i < count; i++)
        {
            Component component = components[i];
            if (!component.IsRunning)
            {
                component.Lists &= ~mark;
                continue;
            }
            components[kept++] = component;
            if (component.HasStarted)
                Step(component);
        }
        components.RemoveRange(kept, count - kept);
    }

    void Step(Component component)
    {
        try
        {
            step(component);
        }
        catch (Exception error)
        {
            GameLoop.Current.Report(error);
        }
    }
}
