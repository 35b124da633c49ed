namespace VEM.Home;

/// <summary>Lets a notice pop in, with a copy that trails behind it, and go again.</summary>
[FromTemplate]
public sealed class AnnounceAnimation : Component
{
    /// <summary>Seconds by which the trail comes later.</summary>
    const float Trailing = 0.15f;

    /// <summary>Seconds for which the notice stands.</summary>
    const float Standing = 0.3f;

    CanvasGroup announce = null!;
    CanvasGroup announceTrail = null!;

    public bool PlayOnEnabled { get; set; }

    /// <summary>Whether it goes again after it has played by itself.</summary>
    public bool HideOnCompleted { get; set; } = true;
    public float StartScale { get; set; } = 1.25f;
    public Ease TrailEaseType { get; set; } = Ease.InBounce;
    public float TrailAlpha { get; set; } = 0.5f;

    /// <summary>Whether the notice grows slowly while it stands and goes.</summary>
    public bool ExpandingToEnd { get; set; }

    /// <summary>Seconds in which it comes, and in which it goes.</summary>
    public float FirstHalfTime { get; set; } = 0.4f;
    public float LatterHalfTime { get; set; } = 0.4f;

    protected override void OnEnable()
    {
        if (PlayOnEnabled)
            Play(null, 0, HideOnCompleted);
    }

    /// <param name="delay">Seconds.</param>
    /// <param name="hide">Whether the notice goes; otherwise only its trail does.</param>
    public void Play(Action? oncomplete, float delay, bool hide)
    {
        SceneObject badge = announce.Object;
        SceneObject trail = announceTrail.Object;
        foreach (CanvasGroup each in new[] { announce, announceTrail })
        {
            GameLoop.Current.Motion.Stop(each.Object);
            each.Alpha = 0;
        }
        UIUtility.Fade(badge, FirstHalfTime, 0, 1, null, Ease.InQuad, delay);
        UIUtility.Scale(badge, FirstHalfTime, StartScale, 1, null, Ease.InCirc, delay);
        UIUtility.Fade(trail, FirstHalfTime, 0, TrailAlpha, null, Ease.InQuad, delay + Trailing);
        UIUtility.Scale(trail, FirstHalfTime, StartScale, 1, null, TrailEaseType, delay + Trailing);
        float come = delay + FirstHalfTime;
        if (ExpandingToEnd)
            UIUtility.Scale(badge, LatterHalfTime + Standing, 1, 1.1f, null, Ease.Linear, come);
        UIUtility.Fade(badge, LatterHalfTime, 1, hide ? 0 : 1, oncomplete, Ease.OutQuad, come + Standing);
        UIUtility.Fade(trail, LatterHalfTime, TrailAlpha, 0, null, Ease.OutQuad, come + Standing);
    }
}
