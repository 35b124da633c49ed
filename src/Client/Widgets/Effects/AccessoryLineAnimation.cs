namespace VEM.Widgets;

/// <summary>A decorative line that slips in, rests a moment and fades, while the star on it spins.</summary>
[FromTemplate]
public sealed class AccessoryLineAnimation : Component
{
    SceneObject Star = null!;

    /// <summary>The X position from which the line slides in.</summary>
    public float SlideValue { get; set; }

    /// <summary>Whether the animation plays whenever the object is shown.</summary>
    public bool PlayOnEnabled { get; set; }

    /// <summary>The speed of the line. The star always spins at the same speed.</summary>
    public float TimeScale { get; set; } = 1;

    /// <summary>The delay in seconds before the animation starts.</summary>
    public float Delay { get; set; }

    protected override void OnEnable()
    {
        if (PlayOnEnabled)
            Play();
    }

    public void Play()
    {
        MotionPlayer motion = GameLoop.Current.Motion;
        motion.Stop(Object);
        motion.Stop(Star);
        UIUtility.Fade(Object, 0.1f / TimeScale, 0, 1, null, Ease.InQuad, Delay);
        UIUtility.SlideHorizontal(Object, 0.3f / TimeScale, Leave, SlideValue, 0, Ease.InOutQuad, Delay);
        motion.Play(Star, 0, 360, new TweenSettings(0.5f, 0, Ease.Linear, TweenLoop.Loop), angle => Star.Place.Rotation = angle);
    }

    void Leave() => UIUtility.Fade(Object, 0.3f / TimeScale, 1, 0, null, Ease.OutQuad, 0.3f / TimeScale);
}
