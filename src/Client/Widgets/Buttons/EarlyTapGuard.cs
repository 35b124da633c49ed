namespace VEM.Widgets;

/// <summary>
/// Ignores clicks that come too soon after something has appeared, because they were meant for what was there before. While the player goes on
/// clicking in the same place, all these clicks are ignored, so that a steady rhythm doesn't answer a question that nobody has read.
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

    /// <summary>The last press before the thing appeared.</summary>
    (Vector2 Position, double Time)? before;

    /// <summary>The time of the last ignored click in that place.</summary>
    double ignored;

    static (Vector2 Position, double Time)? LastPress => GameLoop.Current.Input.LastPress;

    /// <summary>Whether the present click is where the player has clicked before the thing appeared.</summary>
    bool IsInPlace => LastPress is { } now && before is { } old && Vector2.Distance(now.Position, old.Position) < Reach;

    /// <summary>Whether the thing has been there long enough to be seen.</summary>
    public bool IsSeen => Clock.RealNow - begun >= Seconds;

    /// <summary>Starts the waiting time. Call it when something appears.</summary>
    public void Begin() => (begun, ignored, before) = (Clock.RealNow, Clock.RealNow, LastPress);

    /// <summary>Returns whether the present click counts as an answer.</summary>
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
    /// Returns whether the present click is the second half of a double click that began before the thing appeared. Buttons that only close
    /// something ignore no other clicks.
    /// </summary>
    public bool IsDoubleClick() => IsInPlace && LastPress!.Value.Time - before!.Value.Time < DoubleClick;
}
