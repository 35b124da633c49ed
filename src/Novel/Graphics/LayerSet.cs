namespace VEM.Novel;

/// <summary>Everything that a scenario shows: its layers, and the objects on them by name.</summary>
public sealed class LayerSet : Component
{
    /// <summary>There is only one background at a time.</summary>
    public const string BackgroundName = "Bg";

    const float ShakeReach = 14;

    [FromTemplate]
    Template objectTemplate = null!;

    readonly Dictionary<LayerInfo, SceneObject> layers = [];
    readonly List<GraphicObject> objects = [];
    ScenarioEngine engine = null!;
    Glide tremor = new(0);

    /// <summary>The game's own bodies for certain types of files.</summary>
    public Dictionary<GraphicType, Func<GraphicBody>> Bodies { get; } = [];

    /// <summary>When the picture last changed as a whole: somebody or something came or went, or the curtain moved.</summary>
    internal double LastChange { get; set; } = double.NegativeInfinity;

    internal bool IsEmpty => !Present.Any();
    internal bool IsAnimating => Present.Any(shown => shown.Body.IsAnimating);

    /// <summary>Includes those of objects that are still fading out.</summary>
    internal IEnumerable<GraphicInfo> Resources => objects.Where(shown => !shown.IsDestroyed).Select(shown => shown.Resource);

    IEnumerable<GraphicObject> Present => objects.Where(shown => !shown.IsLeaving);

    /// <summary>Removes everything, and creates these layers.</summary>
    internal void Rebuild(ScenarioEngine owner, IEnumerable<LayerInfo> wanted)
    {
        engine = owner;
        foreach (SceneObject layer in layers.Values)
            layer.DestroyNow();
        layers.Clear();
        objects.Clear();
        tremor = new(0);
        foreach (LayerInfo layer in wanted.OrderBy(layer => (layer.Type, layer.Order)))
        {
            SceneObject scene = layers[layer] = new SceneObject(layer.Name, Object);
            scene.Place.Stretch();
            scene.Place.AnchoredPosition = layer.Position;
        }
    }

    public GraphicObject? Find(string name) => objects.Find(shown => !shown.IsLeaving && shown.Object.Name == name);

    /// <summary>
    /// Shows a resource under a name. An object that already has this name stays if it shows the same resource, and is replaced otherwise.
    /// </summary>
    public GraphicObject Draw(string name, GraphicInfo resource, LayerInfo layer, float fade)
    {
        GraphicObject? before = Find(name);
        if (before is not null && before.Resource == resource && before.Layer == layer)
            return before;
        LastChange = Clock.Now;
        fade = engine.Config.Seconds(fade);
        before?.Leave(fade, fades: layer.Type != LayerType.Bg);
        var shown = objectTemplate.Instantiate<GraphicObject>(layers[layer]);
        shown.Object.Name = name;
        shown.Draw(layer, resource, Bodies.GetValueOrDefault(resource.Type)?.Invoke() ?? new PlainBody(), engine.Files[resource], fade);
        if (before is not null && layer.Type != LayerType.Bg)
            shown.Glide(before.Position, 0);
        objects.RemoveAll(each => each.IsDestroyed);
        objects.Add(shown);
        return shown;
    }

    public void Remove(string name, float fade) => Remove(shown => shown.Object.Name == name, fade);

    internal void Remove(Func<GraphicObject, bool> goes, float fade)
    {
        foreach (GraphicObject shown in Present.Where(goes))
        {
            shown.Leave(engine.Config.Seconds(fade), fades: true);
            LastChange = Clock.Now;
        }
    }

    internal void Shake(float strength, float seconds)
    {
        tremor = new(strength * ShakeReach);
        tremor.To(0, seconds);
    }

    protected override void LateUpdate()
    {
        float reach = tremor.Advance();
        float time = (float)(Clock.Now % 60);
        Place.AnchoredPosition = new Vector2(MathF.Sin(time * 71), MathF.Cos(time * 53) * 0.6f) * reach;
        // Slightly enlarged, so that no edge becomes visible.
        Place.LocalScale = new Vector3(1 + 2 * reach / Place.Size.X * 1.1f);
    }
}
