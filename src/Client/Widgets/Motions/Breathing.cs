namespace VEM.Widgets;

/// <summary>Lets a picture shrink and fade, and come back, as long as it is shown: stars, lamps, wings, words that wait.</summary>
public sealed class Breathing : Component
{
    CanvasGroup? group;
    Graphic? graphic;
    Vector3 full;
    float time;

    /// <summary>Seconds of one breath.</summary>
    public float Period { get; set; } = 2;

    /// <summary>Seconds by which it is ahead of others that breathe with it.</summary>
    public float Ahead { get; set; }

    /// <summary>What is left of its opacity, from 0 to 1.</summary>
    public float Alpha { get; set; } = 1;

    /// <summary>What is left of its size.</summary>
    public Vector2 Size { get; set; } = Vector2.One;

    protected override void Awake()
    {
        full = Place.LocalScale;
        time = Ahead;
        group = Object.Get<CanvasGroup>();
        graphic = Object.Get<Graphic>();
    }

    protected override void Update()
    {
        time += Clock.RealDelta;
        float gone = 0.5f - 0.5f * MathF.Cos(time / Period * 2 * MathF.PI);
        if (Size != Vector2.One)
            Place.LocalScale = full * new Vector3(1 - (1 - Size.X) * gone, 1 - (1 - Size.Y) * gone, 1);
        if (Alpha >= 1)
            return;
        float alpha = 1 - (1 - Alpha) * gone;
        if (group is not null)
            group.Alpha = alpha;
        else if (graphic is not null)
            graphic.Alpha = alpha;
    }
}
