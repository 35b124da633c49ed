namespace VEM.Widgets;

/// <summary>
/// Ignores clicks that come too soon after something has appeared, because they were meant for what was there before. Each ignored click
/// restarts the waiting time, so that a player who clicks in a steady rhythm doesn't answer a question without reading it.
/// </summary>
public sealed class ReadingPause
{
    const double Seconds = 0.45;

    double begun = double.NegativeInfinity;

    /// <summary>Starts the waiting time. Call it when something appears.</summary>
    public void Begin() => begun = Clock.RealNow;

    /// <summary>Returns whether a click counts now. If not, the waiting time starts again.</summary>
    public bool IsOver()
    {
        if (Clock.RealNow - begun >= Seconds)
            return true;
        Begin();
        return false;
    }
}
