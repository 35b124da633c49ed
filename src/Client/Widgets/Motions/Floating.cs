namespace VEM.Widgets;

/// <summary>Lets a picture rise and sink gently, as long as it is shown.</summary>
public sealed class Floating : Component
{
    Vector3? rest;
    float time;

    /// <summary>Seconds from one rise to the next.</summary>
    public float Period { get; set; } = 5;

    /// <summary>How far it goes to either side of its place, in units.</summary>
    public float Height { get; set; } = 6;

    /// <summary>How far it also goes sideways, once in two rises.</summary>
    public float Width { get; set; }

    /// <summary>How far it leans to either side, in degrees.</summary>
    public float Lean { get; set; }

    /// <summary>Seconds by which it is ahead of others that float with it.</summary>
    public float Ahead { get; set; }

    protected override void OnEnable() => rest ??= Place.LocalPosition;

    protected override void Update()
    {
        time += Clock.RealDelta;
        float turn = (time + Ahead) / Period * 2 * MathF.PI;
        Place.LocalPosition = rest!.Value + new Vector3(MathF.Sin(turn / 2) * Width, MathF.Sin(turn) * Height, 0);
        if (Lean != 0)
            Place.Rotation = MathF.Sin(turn * 0.8f) * Lean;
    }
}
