namespace VEM.Widgets;

/// <summary>Some players double-click everything.</summary>
public static class DoubleClicks
{
    /// <summary>In a steady series of clicks, no pause is longer than the next one times this.</summary>
    const double SteadyRatio = 1.5;

    /// <summary>
    /// Returns the clicks without the second halves of double clicks. Use it for switches, which a second click would switch back, for
    /// arrows, which would skip a page, and for rows that move up when one of them is clicked. In a steady series, every click from the
    /// third on counts, because the player is then clicking on purpose, for example through many pages.
    /// </summary>
    public static Observable<T> WithoutDoubles<T>(this Observable<T> clicks) =>
        Observable.Defer(() =>
        {
            PointerPress? last = null;
            double pause = double.PositiveInfinity;
            return clicks.Where(_ =>
            {
                PointerPress press = GameLoop.Current.Input.CurrentPress;
                double pauseBefore = pause;
                pause = press.PauseAfter(last);
                last = press;
                return pause >= PointerPress.DoubleClick || pauseBefore < Math.Max(PointerPress.DoubleClick, pause * SteadyRatio);
            });
        });
}
