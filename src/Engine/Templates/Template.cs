namespace VEM.Engine;

/// <summary>A template for scene objects.</summary>
public sealed class Template
{
    readonly TemplateNode root;
    TemplatePlan? plan;

    internal Template(string path, TemplateNode root)
    {
        Path = path;
        this.root = root;
    }

    public string Path { get; }
    public string Name => System.IO.Path.GetFileNameWithoutExtension(Path);
    TemplatePlan Plan => plan ??= new TemplatePlan(root);

    /// <summary>Does what the first instance would otherwise wait for.</summary>
    public void Prepare() => _ = Plan;

    /// <summary>Creates an instance as the last child of the parent. All of its components are awake when this returns.</summary>
    /// <param name="active">If false, the instance is hidden, and its components wake when it is first shown.</param>
    public SceneObject Instantiate(SceneObject parent, bool active = true)
    {
        SceneObject scene = Plan.Build(null);
        scene.Name = Name + "(Clone)";
        scene.ActiveSelf &= active;
        scene.SetParent(parent);
        return scene;
    }

    public T Instantiate<T>(SceneObject parent, bool active = true)
        where T : class
    {
        SceneObject scene = Instantiate(parent, active);
        return scene.GetInChildren<T>() ?? throw new InvalidOperationException($"{Path} holds no {typeof(T).Name}.");
    }

    /// <summary>The size that an instance will have.</summary>
    public System.Numerics.Vector2 Size => size ??= MeasureSize();
    System.Numerics.Vector2? size;

    System.Numerics.Vector2 MeasureSize() => root["size"] is { } text ? TemplateValues.Vector(text) : new System.Numerics.Vector2(100);
}
