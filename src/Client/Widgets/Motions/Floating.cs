namespace VEM.Widgets;

/// <summary>Makes a picture rise and sink gently while it is shown.</summary>
public sealed class Floating : Component
{
    Vector3? rest;
    double time;

    /// <summary>Seconds from one rise to the next.</summary>
    public float Period { get; set; } = 5;

    /// <summary>How far the picture moves above and below its position, in units.</summary>
    public float Height { get; set; } = 6;

    /// <summary>How far the picture sways sideways, in units. One sway to both sides takes as long as two rises.</summary>
    public float Width { get; set; }

    /// <summary>How far the picture tilts to either side, in degrees.</summary>
    public float Lean { get; set; }

    /// <summary>The seconds by which the picture is ahead of others, so that they don't move in step.</summary>
    public float Ahead { get; set; }

    protected override void OnEnable() => rest ??= Place.LocalPosition;

    protected override void Update()
    {
        time += Clock.RealDelta;
        double turn = (time + Ahead) / Period * 2 * Math.PI;
        Place.LocalPosition = rest!.Value + new Vector3((float)Math.Sin(turn / 2) * Width, (float)Math.Sin(turn) * Height, 0);
        if (Lean != 0)
            Place.Rotation = (float)Math.Sin(turn * 0.8) * Lean;
    }
}
