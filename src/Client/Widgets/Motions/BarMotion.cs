namespace VEM.Widgets;

/// <summary>
/// How a bar at the edge of the screen comes and goes. Real time, so that an error in a paused battle can still put it
/// away. Of two calls that overlap the later one wins.
/// </summary>
/// <param name="away">How far above its place the bar waits; below it when negative.</param>
public sealed class BarMotion(CanvasGroup bar, float away)
{
    int calls;

    /// <param name="forced">Enters from outside, even when it stands already.</param>
    public Task Enter(bool forced)
    {
        calls++;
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
