namespace VEM.Widgets;

/// <summary>
/// Ignores clicks that come too soon after something has appeared: they were meant for what stood there before. Each of them begins the
/// pause anew, so that nobody who clicks on in a steady rhythm answers a question unread.
/// </summary>
public sealed class ReadingPause
{
    const double Seconds = 0.45;

    double begun = double.NegativeInfinity;

    /// <summary>Must be called when the thing appears.</summary>
    public void Begin() => begun = Clock.RealNow;

    /// <summary>Whether a click counts that is told now.</summary>
    public bool IsOver()
    {
        if (Clock.RealNow - begun >= Seconds)
            return true;
        Begin();
        return false;
    }
}
