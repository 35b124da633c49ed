namespace VEM.Engine;

/// <summary>Runs an action when its clock comes to a moment. It can be set again and again.</summary>
sealed class LoopTimer(LoopClock clock, Action action) : ITimer
{
    /// <summary>A wait no longer than this means "in the next frame".</summary>
    static readonly TimeSpan instant = TimeSpan.FromMilliseconds(1);

    TimeSpan period = Timeout.InfiniteTimeSpan;

    public LoopClock Clock => clock;

    /// <summary>Which of the clock's entries for this timer counts; the others are left over from earlier settings.</summary>
    public long Entry { get; private set; } = -1;

    /// <summary>The first frame in which it may fire.</summary>
    public long FirstFrame { get; private set; }

    public void FireAt(double moment) => (Entry, FirstFrame) = (clock.Enqueue(this, moment), 0);

    public bool Change(TimeSpan dueTime, TimeSpan newPeriod)
    {
        period = newPeriod;
        if (dueTime == Timeout.InfiniteTimeSpan)
            Dispose();
        else
            FireAfter(dueTime);
        return true;
    }

    public void Fire()
    {
        Entry = -1;
        if (period > TimeSpan.Zero)
            FireAfter(period);
        action();
    }

    void FireAfter(TimeSpan time)
    {
        FireAt(clock.Now + time.TotalSeconds);
        if (time <= instant)
            FirstFrame = clock.Frame + 1;
    }

    public void Dispose() => Entry = -1;

    public ValueTask DisposeAsync()
    {
        Dispose();
        return default;
    }
}
