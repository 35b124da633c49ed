namespace VEM.Widgets;

/// <summary>Carries a picture along a way and begins again, as long as it is shown: clouds, birds, ships that pass.</summary>
public sealed class Crossing : Component
{
    Vector3 start;
    float time;

    /// <summary>From where it stands in its template.</summary>
    public Vector2 Way { get; set; }

    /// <summary>How long the way takes.</summary>
    public float Seconds { get; set; } = 10;

    /// <summary>How long it rests at the end, out of sight, before it begins again.</summary>
    public float Pause { get; set; }

    /// <summary>Seconds that have passed of the first round; a negative number lets it start later.</summary>
    public float Ahead { get; set; }

    /// <summary>Whether it appears and vanishes on its way. It needs a graphic on the same object.</summary>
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
