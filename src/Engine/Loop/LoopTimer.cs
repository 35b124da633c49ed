namespace VEM.Engine;

/// <summary>Runs an action at a certain time of its clock. It can be set any number of times.</summary>
sealed class LoopTimer(LoopClock clock, Action action)
{
    /// <summary>Waits up to this length mean "in the next frame".</summary>
    static readonly TimeSpan instant = TimeSpan.FromMilliseconds(1);

    public LoopClock Clock => clock;

    /// <summary>The clock's valid entry for this timer. The others are left over from earlier settings.</summary>
    public long Entry { get; private set; } = -1;

    /// <summary>The first frame in which it can fire.</summary>
    public long FirstFrame { get; private set; }

    public void FireAt(double moment) => (Entry, FirstFrame) = (clock.Enqueue(this, moment), 0);

    public void FireAfter(TimeSpan time)
    {
        FireAt(clock.Now + time.TotalSeconds);
        if (time <= instant)
            FirstFrame = clock.Frame + 1;
    }

    public void Fire()
    {
        Stop();
        action();
    }

    public void Stop() => Entry = -1;
}
