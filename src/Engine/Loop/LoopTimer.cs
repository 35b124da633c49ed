namespace VEM.Engine;

/// <summary>Runs an action at a certain time of its clock. It can be set any number of times.</summary>
sealed class LoopTimer(LoopClock clock, Action action) : ITimer
{
    /// <summary>Waits up to this length mean "in the next frame".</summary>
    static readonly TimeSpan instant = TimeSpan.FromMilliseconds(1);

    TimeSpan period = Timeout.InfiniteTimeSpan;

    public LoopClock Clock => clock;

    /// <summary>The clock's valid entry for this timer. The others are left over from earlier settings.</summary>
    public long Entry { get; private set; } = -1;

    /// <summary>The first frame in which it can fire.</summary>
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
