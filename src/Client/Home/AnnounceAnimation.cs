namespace VEM.Home;

/// <summary>Animates a notice: it pops in, followed by a fading copy of itself, and disappears again.</summary>
[FromTemplate]
public sealed class AnnounceAnimation : Component
{
    /// <summary>The delay of the copy that follows the notice, in seconds.</summary>
    const float Trailing = 0.15f;

    /// <summary>How long the notice is fully visible, in seconds.</summary>
    const float Standing = 0.3f;

    CanvasGroup announce = null!;
    CanvasGroup announceTrail = null!;

    public bool PlayOnEnabled { get; set; }

    /// <summary>Whether the notice disappears again if <see cref="PlayOnEnabled"/> has started it.</summary>
    public bool HideOnCompleted { get; set; } = true;
    public float StartScale { get; set; } = 1.25f;
    public Ease TrailEaseType { get; set; } = Ease.InBounce;
    public float TrailAlpha { get; set; } = 0.5f;

    /// <summary>Whether the notice keeps growing slowly until it is gone.</summary>
    public bool ExpandingToEnd { get; set; }

    /// <summary>
    /// How long the notice takes to appear, in seconds. <see cref="LatterHalfTime"/> is the time that it takes to disappear.
    /// </summary>
    public float FirstHalfTime { get; set; } = 0.4f;
    public float LatterHalfTime { get; set; } = 0.4f;

    protected override void OnEnable()
    {
        if (PlayOnEnabled)
            Play(null, 0, HideOnCompleted);
    }

    /// <param name="delay">The time before the notice appears, in seconds.</param>
    /// <param name="hide">Whether the notice disappears at the end. The copy that follows it always disappears.</param>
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
