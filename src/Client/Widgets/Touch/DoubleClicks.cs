namespace VEM.Widgets;

/// <summary>Some players double-click everything.</summary>
public static class DoubleClicks
{
    /// <summary>The longest interval of a double click, in seconds.</summary>
    const double Interval = 0.25;

    /// <summary>
    /// In a steady series of clicks, no pause is longer than the next one times this. On a slow machine, steady clicks can be two and three
    /// frames apart in turn, so the ratio must be above 1.5.
    /// </summary>
    const double SteadyRatio = 1.6;

    /// <summary>
    /// Returns the clicks without the second halves of double clicks. Use it for switches, which a second click would switch back, for
    /// arrows, which would skip a page, and for rows that move up when one of them is clicked. In a steady series, every click from the
    /// third on counts, because the player is then clicking on purpose, for example through many pages. Call it before a `Select`, because
    /// the touch of a row tells where it began, and its id doesn't. Call it for each button before a `Merge`.
    /// </summary>
    public static Observable<T> WithoutDoubles<T>(this Observable<T> clicks) =>
        Observable.Defer(() =>
        {
            var (place, time, pause) = (Vector2.Zero, double.NegativeInfinity, double.PositiveInfinity);
            return clicks.Where(click =>
            {
                // A row knows its own press. On a slow machine, the last press can already be that of the next row.
                Vector2 here = (click as CustomEventData)?.PointerEvent?.PressPosition
                    ?? GameLoop.Current.Input.LastPress?.Position
                    ?? Vector2.Zero;
                double pauseBefore = pause;
                pause = Vector2.Distance(here, place) < PointerInput.SamePlace ? Clock.RealNow - time : double.PositiveInfinity;
                (place, time) = (here, Clock.RealNow);
                // On a slow machine, the second half arrives a whole frame later.
                double interval = Interval + Clock.RealDelta;
                bool isSteady = pauseBefore < Math.Max(interval, pause * SteadyRatio);
                return isSteady || pause >= interval;
            });
        });
}
