namespace VEM.Widgets;

/// <summary>Slides its object out of view and back. The object must fill its parent.</summary>
public sealed class SlidingWindow : Component
{
    /// <summary>How far to the right the object is moved to hide it.</summary>
    public float Away { get; set; }

    public Task Show() => SlideTo(0);

    public Task Hide() => SlideTo(Away);

    // Slides to a fixed position, so that an interrupted slide leaves nothing out of place.
    Task SlideTo(float x)
    {
        GameLoop.Current.Motion.Stop(Object);
        UIUtility.SlideHorizontal(Object, UIUtility.CommonTime, from: Place.LocalPosition.X, to: x);
        return Clock.DelayReal(TimeSpan.FromSeconds(UIUtility.CommonTime), Gone);
    }
}
