namespace VEM.Novel;

/// <summary>A named object on a layer. It can fade, move, be lit, and play the gestures of its template.</summary>
[FromTemplate]
public sealed class GraphicObject : Component
{
    const float ShadeTime = 0.2f;
    static readonly SKColor shadow = new(0x9C, 0x9E, 0xBC);

    CanvasGroup group = null!;
    TimelinePlayer gestures = null!;
    SceneObject bodyRoot = null!;

    Glide alpha = new(0);
    Glide shade = new(0);
    Glide x = new(0);
    Glide y = new(0);

    /// <summary>The seconds until it is removed; null if it stays.</summary>
    float? remaining;
    SKColor color = SKColors.White;

    public LayerInfo Layer { get; private set; } = null!;
    public GraphicInfo Resource { get; private set; } = null!;
    public GraphicBody Body { get; private set; } = null!;
    public LayerSet Layers => Object.GetInParents<LayerSet>()!;

    internal bool IsParticle { get; set; }
    internal bool IsLeaving => remaining is not null;
    internal Vector2 Position => new(x.Aim, y.Aim);
    internal SKColor Ambient { get; set; } = SKColors.White;

    internal void Draw(LayerInfo layer, GraphicInfo resource, GraphicBody body, object? asset, float fade)
    {
        Layer = layer;
        Resource = resource;
        Body = body;
        bodyRoot.Place.AnchoredPosition = resource.Offset;
        bodyRoot.Place.LocalScale = new Vector3(resource.Scale);
        bodyRoot.Add(body);
        body.Draw(asset);
        alpha.To(1, fade);
    }

    /// <summary>Applies the position in the row, and passes the row on to its body.</summary>
    public void Apply(ScenarioRow row)
    {
        if (row.Position is { } position)
            Glide(position, 0);
        if (row.Number("scale") is { } scale)
            Place.LocalScale = new Vector3(scale);
        Body.ApplyRow(row);
    }

    internal void Glide(Vector2 to, float seconds)
    {
        x.To(to.X, seconds);
        y.To(to.Y, seconds);
    }

    internal void Dim(bool isDimmed)
    {
        float depth = isDimmed ? 1 : 0;
        if (shade.Aim != depth)
            shade.To(depth, ShadeTime);
    }

    internal void Play(GestureInfo gesture)
    {
        gestures.Stop();
        gestures.Play(gesture.Clip);
    }

    /// <param name="fades">If false, it stays completely visible until another object has covered it.</param>
    internal void Leave(float seconds, bool fades)
    {
        remaining = seconds;
        if (fades)
            alpha.To(0, seconds);
    }

    /// <summary>Runs after the scenario's step, so that new objects are never visible at the wrong position.</summary>
    protected override void LateUpdate()
    {
        group.Alpha = alpha.Advance();
        Place.AnchoredPosition = new Vector2(x.Advance(), y.Advance());
        float depth = shade.Advance();
        var now = new SKColor(Lit(Ambient.Red, shadow.Red), Lit(Ambient.Green, shadow.Green), Lit(Ambient.Blue, shadow.Blue));
        if (now != color)
        {
            color = now;
            Body.SetEffectColor(now);
        }
        remaining -= Clock.Delta;
        if (remaining <= 0)
            Object.Destroy();

        byte Lit(byte light, byte dark) => (byte)(light * float.Lerp(1, dark / 255f, depth));
    }
}
