namespace VEM.Engine;

public enum CanvasMode
{
    Camera,
    Overlay,
}

/// <summary>
/// A part of the stage that is drawn as one. With an order of its own it leaves its place in the tree: below everything
/// when negative, above everything when positive.
/// </summary>
public sealed class Canvas : Component
{
    int order;

    /// <summary>A higher order covers a lower one; 0 keeps the canvas where it stands in the tree.</summary>
    public int Order
    {
        get => order;
        set
        {
            order = value;
            GameLoop.Current.Stage.Layers.Changed();
        }
    }

    /// <summary>From the lowest overlay above the tree on, the screen's filters leave the canvases alone.</summary>
    public CanvasMode Mode { get; set; }

    protected internal override void OnEnable() => GameLoop.Current.Stage.Layers.Add(this);

    protected internal override void OnDisable() => GameLoop.Current.Stage.Layers.Remove(this);
}

/// <summary>The canvases with an order of their own, lowest first.</summary>
public sealed class CanvasLayers
{
    readonly List<Canvas> canvases = [];
    readonly List<Canvas> layers = [];
    bool sorted = true;

    public IReadOnlyList<Canvas> Sorted
    {
        get
        {
            if (!sorted)
            {
                // Stable, so that canvases of one order keep the order in which they appeared.
                layers.Clear();
                layers.AddRange(canvases.Where(canvas => canvas.Order != 0).OrderBy(canvas => canvas.Order));
                sorted = true;
            }
            return layers;
        }
    }

    internal void Add(Canvas canvas)
    {
        canvases.Add(canvas);
        sorted = false;
    }

    internal void Remove(Canvas canvas)
    {
        canvases.Remove(canvas);
        sorted = false;
    }

    internal void Changed() => sorted = false;
}
