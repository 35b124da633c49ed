namespace VEM.Widgets;

// The standard animations for showing and hiding. All steps of an animation are started by the call, each with its own delay.
public static partial class UIUtility
{
    const float Settling = CommonTime - commonAccentTime;

    public static void CommonFadeIn(SceneObject go, Action? oncomplete = null, float alpha = 0, float delay = 0, bool stopTween = false)
    {
        StopIf(stopTween, go);
        Fade(go, CommonTime, alpha, 1, oncomplete, Ease.InQuad, delay);
    }

    public static void CommonFadeOut(SceneObject go, Action? oncomplete = null, float alpha = 1, float delay = 0) =>
        Fade(go, CommonTime, alpha, 0, oncomplete, Ease.OutQuad, delay);

    public static void CommonScaleIn(
        SceneObject go,
        Action? oncomplete = null,
        float alpha = 0,
        float delay = 0,
        bool stopTween = false,
        float startScale = 0,
        bool ignoreTimescale = false
    )
    {
        StopIf(stopTween, go);
        Fade(go, CommonTime, alpha, 1, oncomplete, Ease.InQuad, delay, ignoreTimescale: ignoreTimescale);
        Scale(go, Settling, startScale, 1.1f, null, Ease.InQuad, delay, ignoreTimescale: ignoreTimescale);
        Scale(go, commonAccentTime, 1.1f, 1, null, Ease.Linear, delay + Settling, ignoreTimescale: ignoreTimescale);
    }

    /// <param name="delay">Delays only the last step, in which the object shrinks.</param>
    public static void CommonScaleOut(
        SceneObject go,
        Action? oncomplete = null,
        float alpha = 1,
        float delay = 0,
        bool ignoreTimescale = false
    )
    {
        Fade(go, CommonTime, alpha, 0, oncomplete, Ease.OutQuad, ignoreTimescale: ignoreTimescale);
        Scale(go, commonAccentTime, 1, 1.1f, null, Ease.Linear, ignoreTimescale: ignoreTimescale);
        Scale(go, Settling, 1.1f, 0, null, Ease.OutQuad, commonAccentTime + delay, ignoreTimescale: ignoreTimescale);
    }

    public static void CommonScaleOverIn(
        SceneObject go,
        Action? oncomplete = null,
        float alpha = 0,
        float delay = 0,
        bool stopTween = false
    )
    {
        StopIf(stopTween, go);
        Fade(go, CommonTime, alpha, 1, oncomplete, Ease.InQuad, delay);
        Scale(go, CommonTime, 1.1f, 1, null, Ease.InQuad, delay);
    }

    public static void CommonScaleOverOut(SceneObject go, Action? oncomplete = null, float alpha = 1, float delay = 0)
    {
        Fade(go, CommonTime, alpha, 0, oncomplete, Ease.OutQuad, delay);
        Scale(go, CommonTime, 1, 1.1f, null, Ease.OutQuad, delay);
    }

    /// <param name="dir">1 to enter from the left, -1 from the right.</param>
    public static void CommonSlideInHorizontal(
        SceneObject go,
        Action? oncomplete = null,
        int dir = 1,
        float alpha = 0,
        float delay = 0,
        bool stopTween = false
    )
    {
        StopIf(stopTween, go);
        Fade(go, CommonTime, alpha, 1, oncomplete, Ease.InQuad, delay);
        SlideHorizontal(go, CommonTime, null, -CommonSlideValue * dir, 0, Ease.InQuad, delay);
    }

    /// <param name="dir">1 to leave to the left, -1 to the right.</param>
    public static void CommonSlideOutHorizontal(SceneObject go, Action? oncomplete = null, int dir = 1, float alpha = 1, float delay = 0)
    {
        Fade(go, CommonTime, alpha, 0, oncomplete, Ease.OutQuad, delay);
        SlideHorizontal(go, CommonTime, null, 0, -CommonSlideValue * dir, Ease.OutQuad, delay);
    }

    /// <param name="dir">1 to enter from below, -1 from above.</param>
    public static void CommonSlideInVertical(
        SceneObject go,
        Action? oncomplete = null,
        int dir = 1,
        float alpha = 0,
        float delay = 0,
        bool stopTween = false
    )
    {
        StopIf(stopTween, go);
        Fade(go, CommonTime, alpha, 1, oncomplete, Ease.InQuad, delay);
        SlideVertical(go, CommonTime, null, -CommonSlideValue * dir, 0, Ease.InQuad, delay);
    }

    /// <param name="dir">1 to leave downwards, -1 upwards.</param>
    public static void CommonSlideOutVertical(SceneObject go, Action? oncomplete = null, int dir = 1, float alpha = 1, float delay = 0)
    {
        Fade(go, CommonTime, alpha, 0, oncomplete, Ease.OutQuad, delay);
        SlideVertical(go, CommonTime, null, 0, -CommonSlideValue * dir, Ease.OutQuad, delay);
    }

    /// <summary>Moves a banner across the screen: quickly in, slowly over the middle, and quickly out on the other side.</summary>
    /// <param name="toAlpha">The opacity from which the banner fades out.</param>
    public static void CommonSlideInOutHorizontal(
        SceneObject go,
        Action? oncomplete = null,
        int dir = 1,
        float fromAlpha = 0,
        float toAlpha = 1,
        float delay = 0,
        bool stopTween = false
    )
    {
        float far = CommonSlideValue * dir;
        float near = far / 6;
        float leaving = 4 * CommonTime + delay;
        StopIf(stopTween, go);
        Fade(go, CommonTime, fromAlpha, 1, null, Ease.InQuad, delay);
        SlideHorizontal(go, CommonTime, null, -far, -near, Ease.InQuad, delay);
        SlideHorizontal(go, 3 * CommonTime, null, -near, near, Ease.Linear, CommonTime + delay);
        Fade(go, CommonTime, toAlpha, 0, oncomplete, Ease.OutQuad, leaving);
        SlideHorizontal(go, CommonTime, null, near, far, Ease.OutQuad, leaving);
    }

    static void StopIf(bool stop, SceneObject go)
    {
        if (stop)
            Motion.Stop(go);
    }
}
