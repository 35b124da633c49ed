namespace VEM.Widgets;

/// <summary>
/// Ignores clicks that come too soon after new buttons have appeared, because they were meant for what was there before. A player who
/// clicks steadily in the same place is ignored until the next pause, so that nobody answers a question without having read it.
/// </summary>
public sealed class EarlyTapGuard
{
    const double Seconds = 0.45;

    /// <summary>The shortest pause between two clicks in the same place. It is longer than the interval of steady clicks.</summary>
    const double SecondsInPlace = 0.6;

    /// <summary>The longest interval of a double click.</summary>
    const double DoubleClick = 0.3;

    /// <summary>The distance, in units, up to which two clicks are in the same place.</summary>
    const float Reach = 50;

    double begun = double.NegativeInfinity;

    /// <summary>The last press before the buttons appeared.</summary>
    (Vector2 Position, double Time)? before;

    /// <summary>The time of the last click that was ignored because the player went on clicking in the same place.</summary>
    double ignored;

    static (Vector2 Position, double Time)? LastPress => GameLoop.Current.Input.LastPress;

    /// <summary>Whether the current click is in the same place as the last one before the buttons appeared.</summary>
    bool IsInPlace => LastPress is { } now && before is { } old && Vector2.Distance(now.Position, old.Position) < Reach;

    /// <summary>Whether the buttons have been visible long enough to be noticed.</summary>
    public bool IsSeen => Clock.RealNow - begun >= Seconds;

    /// <summary>Starts the waiting time. Call it when the buttons appear.</summary>
    public void Begin() => (begun, ignored, before) = (Clock.RealNow, Clock.RealNow, LastPress);

    /// <summary>Returns whether the waiting time is over, so that the current click counts.</summary>
    public bool IsOver()
    {
        if (!IsInPlace)
            return IsSeen;
        if (Clock.RealNow - ignored >= SecondsInPlace)
            return true;
        ignored = Clock.RealNow;
        return false;
    }

    /// <summary>
    /// Returns whether the current click is the second half of a double click that began before the buttons appeared. Buttons that only
    /// close a popup ignore just these clicks, and accept all others.
    /// </summary>
    public bool IsDoubleClick() => IsInPlace && LastPress!.Value.Time - before!.Value.Time < DoubleClick;
}
