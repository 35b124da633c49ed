namespace VEM.Widgets;

public enum UIEnhanceType
{
    Simple = 0,
    Expand = 1,
    ExpandShake = 2,
    Focus = 3,
    FocusShake = 4,
}

public enum UIBlinkType
{
    Normal = 0,
    Quick = 1,
    Slow = 2,
}

/// <summary>
/// The animations with which everything in the interface appears, leaves, slides and blinks. Each call starts an animation of an object and
/// returns immediately. <c>oncomplete</c> is called at its end.
/// </summary>
public static partial class UIUtility
{
    public static readonly SKColor normalColor = SKColors.White;
    public static readonly SKColor highlightedColor = new(245, 245, 245);
    public static readonly SKColor pressedColor = new(200, 200, 200);
    public static readonly SKColor selectedColor = new(245, 245, 245);
    public static readonly SKColor disabledColor = new(128, 128, 128);

    /// <summary>The distance of the standard slides, in units.</summary>
    public const float CommonSlideValue = 255;

    /// <summary>The duration of the standard animations, in seconds.</summary>
    public const float CommonTime = 0.15f;

    /// <summary>The time in seconds in which an enlarged object returns to its normal size.</summary>
    public const float commonAccentTime = 0.1f;

    static MotionPlayer Motion => GameLoop.Current.Motion;

    /// <summary>Fades the object's canvas group or, if it has none, its graphic. Does nothing if it has neither.</summary>
    public static void Fade(
        SceneObject go,
        float time,
        float from,
        float to,
        Action? oncomplete = null,
        Ease easeType = Ease.Linear,
        float delay = 0,
        TweenLoop loopType = TweenLoop.None,
        bool ignoreTimescale = false
    )
    {
        Component? target = (Component?)go.Get<CanvasGroup>() ?? go.Get<Graphic>();
        if (target is null)
            return;
        if (delay == 0)
            SetAlpha(target, from);
        TweenSettings settings = new(time, delay, easeType, loopType, ignoreTimescale, oncomplete);
        Motion.Play(go, from, to, settings, alpha => SetAlpha(target, alpha));
    }

    static void SetAlpha(Component target, float alpha)
    {
        if (target is CanvasGroup group)
            group.Alpha = alpha;
        else if (target is Graphic graphic)
            graphic.Alpha = alpha;
    }

    public static void SlideHorizontal(
        SceneObject go,
        float time,
        Action? oncomplete = null,
        float from = 0,
        float to = 0,
        Ease easeType = Ease.Linear,
        float delay = 0,
        TweenLoop loopType = TweenLoop.None,
        bool ignoreTimescale = true
    ) =>
        Motion.Play(go, from, to, new TweenSettings(time, delay, easeType, loopType, ignoreTimescale, oncomplete), x =>
            go.Place.LocalPosition = go.Place.LocalPosition with { X = x }
        );

    public static void SlideVertical(
        SceneObject go,
        float time,
        Action? oncomplete = null,
        float from = 0,
        float to = 0,
        Ease easeType = Ease.Linear,
        float delay = 0,
        TweenLoop loopType = TweenLoop.None,
        bool ignoreTimescale = true
    ) =>
        Motion.Play(go, from, to, new TweenSettings(time, delay, easeType, loopType, ignoreTimescale, oncomplete), y =>
            go.Place.LocalPosition = go.Place.LocalPosition with { Y = y }
        );

    public static void Slide(
        SceneObject go,
        float time,
        Action? oncomplete,
        Vector3 from,
        Vector3 to,
        Ease easeType = Ease.Linear,
        float delay = 0,
        TweenLoop loopType = TweenLoop.None,
        bool ignoreTimescale = false
    ) =>
        Motion.Play(go, from, to, new TweenSettings(time, delay, easeType, loopType, ignoreTimescale, oncomplete), position =>
            go.Place.LocalPosition = position
        );

    /// <summary>Scrolls the content of a list.</summary>
    public static void SlideScroll(
        SceneObject content,
        float time,
        Action? oncomplete,
        Vector2 from,
        Vector2 to,
        Ease easeType = Ease.Linear,
        float delay = 0,
        TweenLoop loopType = TweenLoop.None,
        bool ignoreTimescale = false
    ) =>
        Motion.Play(content, from, to, new TweenSettings(time, delay, easeType, loopType, ignoreTimescale, oncomplete), position =>
            content.Place.AnchoredPosition = position
        );

    public static void Scale(
        SceneObject go,
        float time,
        float from,
        float to,
        Action? oncomplete = null,
        Ease easeType = Ease.Linear,
        float delay = 0,
        TweenLoop loopType = TweenLoop.None,
        bool ignoreTimescale = false
    ) =>
        Motion.Play(go, from, to, new TweenSettings(time, delay, easeType, loopType, ignoreTimescale, oncomplete), scale =>
            go.Place.LocalScale = new Vector3(scale)
        );

    public static void ScaleHorizontal(
        SceneObject go,
        float time,
        float from,
        float to,
        Action? oncomplete = null,
        Ease easeType = Ease.Linear,
        float delay = 0,
        TweenLoop loopType = TweenLoop.None,
        bool ignoreTimescale = false
    ) =>
        Motion.Play(go, from, to, new TweenSettings(time, delay, easeType, loopType, ignoreTimescale, oncomplete), scale =>
            go.Place.LocalScale = go.Place.LocalScale with { X = scale }
        );

    public static void ScaleVertical(
        SceneObject go,
        float time,
        float from,
        float to,
        Action? oncomplete = null,
        Ease easeType = Ease.Linear,
        float delay = 0,
        TweenLoop loopType = TweenLoop.None,
        bool ignoreTimescale = false
    ) =>
        Motion.Play(go, from, to, new TweenSettings(time, delay, easeType, loopType, ignoreTimescale, oncomplete), scale =>
            go.Place.LocalScale = go.Place.LocalScale with { Y = scale }
        );

    /// <summary>Shakes the object by up to <paramref name="x"/> and <paramref name="y"/> units. It ends at its original position.</summary>
    public static void ShakePosition(
        SceneObject go,
        float time,
        Action? oncomplete = null,
        float x = 0,
        float y = 0,
        float delay = 0,
        TweenLoop loopType = TweenLoop.None,
        bool isLocal = false,
        bool ignoreTimescale = false
    ) => Motion.Shake(go, new Vector2(x, y), isLocal, new TweenSettings(time, delay, Ease.Linear, loopType, ignoreTimescale, oncomplete));
}
