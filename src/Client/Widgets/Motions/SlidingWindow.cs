namespace VEM.Widgets;

/// <summary>Slides what stands in it out of the picture and back. Its own object fills its parent.</summary>
public sealed class SlidingWindow : Component
{
    /// <summary>How far to the right it waits while it is hidden.</summary>
    public float Away { get; set; }

    public Task Show() => SlideTo(0);

    public Task Hide() => SlideTo(Away);

    // Both ends are fixed, so that a slide which is interrupted leaves nothing out of place.
    Task SlideTo(float x)
    {
        GameLoop.Current.Motion.Stop(Object);
        UIUtility.SlideHorizontal(Object, UIUtility.CommonTime, from: Place.LocalPosition.X, to: x);
        return Clock.DelayReal(TimeSpan.FromSeconds(UIUtility.CommonTime), Gone);
    }
}
