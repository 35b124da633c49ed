namespace VEM.Widgets;

/// <summary>Rotates its object steadily while it is shown.</summary>
public sealed class Turning : Component
{
    /// <summary>Degrees a second, counter-clockwise.</summary>
    public float Speed { get; set; } = -300;

    protected override void Update() => Place.Rotation += Speed * Clock.RealDelta;
}
