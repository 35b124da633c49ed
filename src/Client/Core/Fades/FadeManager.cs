/*
 * Fades a full-screen image in or out over time. The public overloads lead to Begin, which sets
 * the starting opacity and elapsed time; Update then advances the fade each frame, and Complete
 * settles the final state and raises the events. A finished fade-out leaves the canvas active, so
 * the screen stays covered until a fade-in ends.
 */
namespace VEM.Core;

public enum FadeState
{
    none = 0,
    fadeOut = 1,
    fadeIn = 2,
}

public enum FadeColor
{
    none = 0,
    black = 1,
    white = 2,
}

/// <summary>Covers the whole screen with a colour, for fades from one screen to the next.</summary>
[FromTemplate]
public sealed class FadeManager : SingletonComponent<FadeManager>
{
    static readonly (FadeColor Type, SKColor Color)[] fadeColorParams =
    [
        (FadeColor.black, SKColors.Black),
        (FadeColor.white, SKColors.White),
    ];

    public Canvas fadeCanvas = null!;
    public Graphic fadeImage = null!;

    [FromTemplate(Optional = true)]
    public ZORBattleOverlayUIManager? overlayUIManager;

    public float DefaultFadeSeconds { get; set; } = 0.5f;

    float currentFadeSeconds;
    float fadeTargetSeconds;

    public event Action? FadeInCompleteEvent;
    public event Action? FadeOutCompleteEvent;
    public event Action? FadeCommonCompleteEvent;

    public FadeState FadingState { get; set; }

    /// <summary>The colour of the current fade.</summary>
    public FadeColor CurrentFadeColor { get; set; }

    /// <summary>Whether the screen is covered, completely or in part.</summary>
    public bool IsFade => fadeCanvas.Object.IsActive;
    /// <summary>
    /// True only while the opacity is changing; after a finished fade-out this is false although
    /// IsFade is still true.
    /// </summary>
    public bool IsFading => FadingState != FadeState.none;

    public void FadeOut() => FadeOut(DefaultFadeSeconds, FadeColor.black);

    public void FadeOut(FadeColor color) => FadeOut(DefaultFadeSeconds, color);

    public void FadeOut(float seconds, FadeColor color) => Begin(FadeState.fadeOut, seconds, color);

    public void FadeIn() => FadeIn(DefaultFadeSeconds, FadeColor.black);

    public void FadeIn(FadeColor color) => FadeIn(DefaultFadeSeconds, color);

    public void FadeIn(float seconds, FadeColor color) => Begin(FadeState.fadeIn, seconds, color);

    public void EnabledOverlayUIManager(bool enabled)
    {
        if (overlayUIManager is not null)
            overlayUIManager.Enabled = enabled;
    }

    void Begin(FadeState way, float seconds, FadeColor color)
    {
        // A repeated call in the same direction is ignored while that fade runs, even if its
        // duration or colour differs.
        if (FadingState == way)
            return;
        bool covers = way == FadeState.fadeOut;
        // Start from the current opacity: starting from the beginning would make the screen flash.
        float alpha =
            IsFade && CurrentFadeColor == color ? fadeImage.Alpha
            : covers ? 0
            : 1;
        CurrentFadeColor = color;
        fadeImage.Color = GetColorByFadeColor(color);
        // Without a duration the fade ends at once, so the events are raised before the call
        // returns, and Update never divides by zero.
        if (seconds <= 0)
        {
            Complete(way);
            return;
        }
        FadingState = way;
        fadeCanvas.Object.ActiveSelf = true;
        fadeImage.Alpha = alpha;
        fadeTargetSeconds = seconds;
        // Count the part already covered as elapsed, so the opacity doesn't jump. A fade-in of 0.5
        // seconds from opacity 0.6 starts at 0.2 seconds: Update gets 1 - 0.2 / 0.5 = 0.6, and 0.3
        // seconds remain.
        currentFadeSeconds = seconds * (covers ? alpha : 1 - alpha);
    }

    protected override void Update()
    {
        if (!IsFading)
            return;
        currentFadeSeconds += Clock.Delta;
        float part = currentFadeSeconds / fadeTargetSeconds;
        fadeImage.Alpha = FadingState == FadeState.fadeOut ? part : 1 - part;
        if (part >= 1)
            Complete(FadingState);
    }

    void Complete(FadeState way)
    {
        bool covered = way == FadeState.fadeOut;
        // Reset the state before raising the events, so that a handler can begin another fade,
        // even in the same direction.
        FadingState = FadeState.none;
        // After a fade-out the colour is kept, because Begin compares it to continue from the
        // current opacity.
        if (!covered)
            CurrentFadeColor = FadeColor.none;
        fadeImage.Alpha = covered ? 1 : 0;
        fadeCanvas.Object.ActiveSelf = covered;
        (covered ? FadeOutCompleteEvent : FadeInCompleteEvent)?.Invoke();
        FadeCommonCompleteEvent?.Invoke();
    }

    public SKColor GetColorByFadeColor(FadeColor color)
    {
        foreach (var (type, value) in fadeColorParams)
        {
            if (type == color)
                return value;
        }
        // A colour missing from the table, such as none, is logged and gives a transparent result;
        // the fade still runs.
        VEMDebug.LogError("FadeManager.GetColorByFadeColor :  Not Set Color");
        return SKColors.Empty;
    }
}
