namespace VEM.Engine;

public enum CanvasMode
{
    Camera,
    Overlay,
}

/// <summary>
/// A part of the stage that is drawn as a unit. With an order of its own it is drawn separately from the tree: below everything if it is
/// negative, above everything if it is positive.
/// </summary>
public sealed class Canvas : Component
{
    int order;

    /// <summary>Canvases with a higher order cover those with a lower one. With 0, the canvas is drawn at its place in the tree.</summary>
    public int Order
    {
        get => order;
        set
        {
            order = value;
            GameLoop.Current.Stage.Layers.Changed();
        }
    }

    /// <summary>The screen's filters don't affect the lowest overlay above the tree, nor the canvases above that.</summary>
    public CanvasMode Mode { get; set; }

    protected internal override void OnEnable() => GameLoop.Current.Stage.Layers.Add(this);

    protected internal override void OnDisable() => GameLoop.Current.Stage.Layers.Remove(this);
}

/// <summary>The canvases with their own order, the lowest first.</summary>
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
                // A stable sort, so that canvases with the same order stay in the order in which they appeared.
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
