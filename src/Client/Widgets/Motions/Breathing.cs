namespace VEM.Widgets;

/// <summary>Makes a picture shrink, fade and return in a loop while it is shown. Used for stars, lamps, wings and waiting texts.</summary>
public sealed class Breathing : Component
{
    CanvasGroup? group;
    Graphic? graphic;
    Vector3 full;
    double time;

    /// <summary>The seconds of one cycle.</summary>
    public float Period { get; set; } = 2;

    /// <summary>The seconds by which the picture is ahead of others, so that they don't move in step.</summary>
    public float Ahead { get; set; }

    /// <summary>The lowest opacity of the cycle, from 0 to 1.</summary>
    public float Alpha { get; set; } = 1;

    /// <summary>The smallest size of the cycle, as a factor of the full size.</summary>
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
        float gone = (float)(0.5 - 0.5 * Math.Cos(time / Period * 2 * Math.PI));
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
