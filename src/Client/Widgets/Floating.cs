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

    protected override void OnEnable() => rest ??= Place.LocalPosition;

    protected override void Update()
    {
        time += Clock.RealDelta;
        Place.LocalPosition = rest!.Value + new Vector3(0, MathF.Sin(time / Period * 2 * MathF.PI) * Height, 0);
    }
}
