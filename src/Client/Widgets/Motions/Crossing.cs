namespace VEM.Widgets;

/// <summary>Moves a picture along a straight line in a loop while it is shown. Used for passing clouds, birds and ships.</summary>
public sealed class Crossing : Component
{
    Vector3 start;
    float time;

    /// <summary>The distance to the end of the line, from the position in the template.</summary>
    public Vector2 Way { get; set; }

    /// <summary>The seconds from the start of the line to its end.</summary>
    public float Seconds { get; set; } = 10;

    /// <summary>The seconds for which the picture waits at the end before it starts again. The end should be out of sight.</summary>
    public float Pause { get; set; }

    /// <summary>The seconds of the first round that are skipped. A negative number delays the start.</summary>
    public float Ahead { get; set; }

    /// <summary>Whether the picture fades in and out on its way. It needs a graphic on the same object.</summary>
    public bool Fades { get; set; }

    protected override void Awake()
    {
        start = Place.LocalPosition;
        time = Ahead;
        Move();
    }

    protected override void Update()
    {
        time += Clock.RealDelta;
        if (time >= Seconds + Pause)
            time -= Seconds + Pause;
        Move();
    }

    void Move()
    {
        float part = Math.Clamp(time / Seconds, 0, 1);
        Place.LocalPosition = start + new Vector3(Way * part, 0);
        if (Fades && Object.Get<Graphic>() is { } graphic)
            graphic.Alpha = MathF.Sin(part * MathF.PI);
    }
}
