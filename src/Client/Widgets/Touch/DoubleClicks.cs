namespace VEM.Widgets;

/// <summary>Some players double-click everything.</summary>
public static class DoubleClicks
{
    /// <summary>
    /// The longest interval of a double click, in seconds. It is shorter than that of deliberate clicks, for example through many pages.
    /// </summary>
    const double Interval = 0.25;

    /// <summary>
    /// Returns the clicks without the second halves of double clicks. Use it for switches, which a second click would switch back, for
    /// arrows, which would skip a page, and for rows that move up when one of them is clicked.
    /// </summary>
    public static Observable<T> WithoutDoubles<T>(this Observable<T> clicks) =>
        Observable.Defer(() =>
        {
            var (place, time) = (Vector2.Zero, double.NegativeInfinity);
            return clicks.Where(_ =>
            {
                Vector2 here = GameLoop.Current.Input.LastPress?.Position ?? Vector2.Zero;
                // On a slow machine, the second half arrives a whole frame later.
                if (Clock.RealNow - time < Interval + Clock.RealDelta && Vector2.Distance(here, place) < PointerInput.SamePlace)
                    return false;
                (place, time) = (here, Clock.RealNow);
                return true;
            });
        });
}
