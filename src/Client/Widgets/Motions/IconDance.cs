namespace VEM.Widgets;

/// <summary>Makes a picture hop and sway while it is shown.</summary>
public sealed class IconDance : Component
{
    Vector3? rest;
    double time;

    /// <summary>The seconds from one hop to the next.</summary>
    public float Period { get; set; } = 1.1f;

    /// <summary>The height of a hop, in units.</summary>
    public float Height { get; set; } = 9;

    /// <summary>How far the picture tilts to either side, in degrees.</summary>
    public float Sway { get; set; } = 7;

    /// <summary>The seconds by which the picture is behind others, so that they don't hop together.</summary>
    public float Delay { get; set; }

    protected override void OnEnable()
    {
        rest ??= Place.LocalPosition;
        time = Period - Delay;
    }

    protected override void Update()
    {
        time += Clock.RealDelta;
        double beat = time / Period;
        float part = (float)(beat - Math.Floor(beat));
        // The picture is in the air for the first half of each beat. In the second half it is squashed a little.
        float air = part < 0.5f ? MathF.Sin(part * 2 * MathF.PI) : 0;
        float squash = part < 0.5f ? 0 : MathF.Sin((part - 0.5f) * 4 * MathF.PI) * 0.06f * (1 - part) * 2;
        Place.LocalPosition = rest!.Value + new Vector3(0, air * Height, 0);
        Place.LocalScale = new Vector3(1 + squash, 1 - squash, 1);
        Place.Rotation = (float)Math.Sin(beat * Math.PI) * Sway * air;
    }
}
