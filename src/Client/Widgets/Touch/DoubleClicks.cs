namespace VEM.Widgets;

/// <summary>Some players double-click everything.</summary>
public static class DoubleClicks
{
    /// <summary>The longest interval of a double click, in seconds.</summary>
    const double Interval = 0.25;

    /// <summary>
    /// Returns the clicks without the second halves of double clicks. Use it for switches, which a second click would switch back, for
    /// arrows, which would skip a page, and for rows that move up when one of them is clicked. From the third quick click on, every click
    /// counts, because the player is then clicking on purpose, for example through many pages. Call it before a `Select`: the touch of a
    /// row tells where it began, and its id doesn't.
    /// </summary>
    public static Observable<T> WithoutDoubles<T>(this Observable<T> clicks) =>
        Observable.Defer(() =>
        {
            var (place, time, quickClicks) = (Vector2.Zero, double.NegativeInfinity, 0);
            return clicks.Where(click =>
            {
                // A row knows its own press. On a slow machine, the last press can already be that of the next row.
                Vector2 here = (click as CustomEventData)?.PointerEvent?.PressPosition
                    ?? GameLoop.Current.Input.LastPress?.Position
                    ?? Vector2.Zero;
                // On a slow machine, the second half arrives a whole frame later.
                bool isQuick = Clock.RealNow - time < Interval + Clock.RealDelta && Vector2.Distance(here, place) < PointerInput.SamePlace;
                (place, time, quickClicks) = (here, Clock.RealNow, isQuick ? quickClicks + 1 : 0);
                return quickClicks != 1;
            });
        });
}
