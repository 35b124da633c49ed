namespace VEM.Quest;

/// <summary>Lets a cloud drift to the left, and brings it back from the right.</summary>
public sealed class FinisCloudScroll : Component
{
    const float HalfWay = 900;

    /// <summary>Units a second.</summary>
    public float ScrollSpeed { get; set; } = 12;

    protected override void Update()
    {
        float x = Place.AnchoredPosition.X - ScrollSpeed * Clock.RealDelta;
        Place.AnchoredPosition = Place.AnchoredPosition with { X = x < -HalfWay ? x + 2 * HalfWay : x };
    }
}
