namespace VEM.Widgets;

/// <summary>
/// Shows and hides a bar at the edge of the screen. It uses real time, so that the bar also moves while a battle is paused. If two calls
/// overlap, the later one wins.
/// </summary>
/// <param name="away">How far above its normal position the hidden bar is; negative if it is below.</param>
public sealed class BarMotion(CanvasGroup bar, float away)
{
    readonly EarlyTapGuard guard = new();
    int calls;

    /// <summary>The newest press that the bar has taken; null until then.</summary>
    PointerPress? own;

    /// <summary>What that press has hit; null if the player has pressed something else before the bar appeared.</summary>
    SceneObject? pressed;

    static PointerInput Input => GameLoop.Current.Input;

    /// <summary>Notes that the bar can be seen from now on.</summary>
    void Appear()
    {
        guard.Begin();
        if (!Input.LastPress.IsInSeriesOf(own))
            pressed = null;
    }

    /// <summary>
    /// Returns whether the bar takes the current press. It refuses presses of what was there before. But whoever presses the same button again means
    /// it, for example to go back by several screens.
    /// </summary>
    public bool Admits(SceneObject hit)
    {
        if (hit != pressed && guard.IsContinued)
            return false;
        (own, pressed) = (Input.CurrentPress, hit);
        return true;
    }

    /// <param name="forced">Whether the bar moves in from outside even if it is already visible.</param>
    public Task Enter(bool forced)
    {
        calls++;
        if (!bar.Object.ActiveSelf)
            Appear();
        bar.Object.SetActive(true);
        return Move(1, 0, forced ? 0 : bar.Alpha, forced ? away : bar.Place.LocalPosition.Y);
    }

    public async Task Leave()
    {
        int mine = ++calls;
        await Move(0, away, bar.Alpha, bar.Place.LocalPosition.Y);
        if (mine == calls)
            bar.Object.SetActive(false);
    }

    Task Move(float alpha, float y, float fromAlpha, float fromY)
    {
        GameLoop.Current.Motion.Stop(bar.Object);
        UIUtility.Fade(bar.Object, UIUtility.CommonTime, fromAlpha, alpha, ignoreTimescale: true);
        UIUtility.SlideVertical(bar.Object, UIUtility.CommonTime, null, fromY, y);
        return Clock.DelayReal(TimeSpan.FromSeconds(UIUtility.CommonTime), bar.Gone);
    }
}
