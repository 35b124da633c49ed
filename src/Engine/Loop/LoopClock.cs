namespace VEM.Engine;

/// <summary>One of the loop's two clocks, with the timers that wait on it.</summary>
public sealed class LoopClock(GameLoop loop) : TimeProvider
{
    readonly PriorityQueue<Timer, (double Due, long Order)> timers = new();
    readonly List<(Timer Timer, (double Due, long Order) Entry)> postponed = [];
    long order;

    /// <summary>Seconds since the start.</summary>
    public double Now { get; private set; }

    /// <summary>Seconds that the present frame counts for.</summary>
    public float Delta { get; private set; }

    public override long TimestampFrequency => TimeSpan.TicksPerSecond;

    public override long GetTimestamp() => (long)(Now * TimeSpan.TicksPerSecond);

    public override DateTimeOffset GetUtcNow() => DateTimeOffset.UnixEpoch.AddSeconds(Now);

    /// <summary>Completes at the first frame by which the time has passed; a time of zero means the next frame.</summary>
    public Task Delay(TimeSpan time, CancellationToken stop = default)
    {
        if (stop.IsCancellationRequested)
            return Task.FromCanceled(stop);
        var done = new TaskCompletionSource();
        var timer = new Timer(this, loop, () => done.TrySetResult());
        timer.Change(time, Timeout.InfiniteTimeSpan);
        if (!stop.CanBeCanceled)
            return done.Task;
        CancellationTokenRegistration registration = stop.Register(() =>
        {
            timer.Dispose();
            done.TrySetCanceled(stop);
        });
        return Finish(done.Task, registration);
    }

    static async Task Finish(Task task, CancellationTokenRegistration registration)
    {
        using (registration)
            await task;
    }

    public override ITimer CreateTimer(TimerCallback callback, object? state, TimeSpan dueTime, TimeSpan period)
    {
        var timer = new Timer(this, loop, () => callback(state));
        timer.Change(dueTime, period);
        return timer;
    }

    internal void Advance(double seconds)
    {
        Now += seconds;
        Delta = (float)seconds;
    }

    internal void FireTimers()
    {
        while (timers.TryPeek(out Timer? timer, out var entry) && entry.Due <= Now + 1e-6)
        {
            timers.Dequeue();
            if (!timer.IsCurrent(entry.Order))
                continue;
            // A timer never fires in the frame that started it, not even one of zero seconds.
            if (timer.StartFrame == loop.FrameCount)
                postponed.Add((timer, entry));
            else
                loop.Guard(timer.Fire);
        }
        foreach (var (timer, entry) in postponed)
            timers.Enqueue(timer, entry);
        postponed.Clear();
    }

    sealed class Timer(LoopClock clock, GameLoop loop, Action action) : ITimer
    {
        long current = -1;
        TimeSpan period = Timeout.InfiniteTimeSpan;

        public long StartFrame { get; private set; }

        public bool IsCurrent(long entry) => entry == current;

        public bool Change(TimeSpan dueTime, TimeSpan newPeriod)
        {
            period = newPeriod;
            if (dueTime == Timeout.InfiniteTimeSpan)
                current = -1;
            else
                Enqueue(dueTime);
            return true;
        }

        public void Fire()
        {
            current = -1;
            if (period > TimeSpan.Zero)
                Enqueue(period);
            action();
        }

        void Enqueue(TimeSpan time)
        {
            current = ++clock.order;
            StartFrame = loop.FrameCount;
            clock.timers.Enqueue(this, (clock.Now + time.TotalSeconds, current));
        }

        public void Dispose() => current = -1;

        public ValueTask DisposeAsync()
        {
            Dispose();
            return default;
        }
    }
}
