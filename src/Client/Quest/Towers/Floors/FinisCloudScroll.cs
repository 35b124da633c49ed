namespace VEM.Quest;

/// <summary>Moves a cloud to the left. Once it is out of sight, it comes back from the right.</summary>
public sealed class FinisCloudScroll : Component
{
    const float HalfWay = 900;

    /// <summary>The speed in units per second.</summary>
    public float ScrollSpeed { get; set; } = 12;

    protected override void Update()
    {
        float x = Place.AnchoredPosition.X - ScrollSpeed * Clock.RealDelta;
        Place.AnchoredPosition = Place.AnchoredPosition with { X = x < -HalfWay ? x + 2 * HalfWay : x };
    }
}
