namespace VEM.Engine;

/// <summary>One of the loop's two clocks, with its timers.</summary>
public sealed class LoopClock(GameLoop loop)
{
    /// <summary>Times that differ by no more than this are treated as equal.</summary>
    internal const double Tolerance = 1e-6;

    /// <summary>Prevents timers that restart each other immediately from blocking the game.</summary>
    const int MostTimersInFrame = 10_000;

    readonly PriorityQueue<LoopTimer, (double Due, long Order)> timers = new();
    readonly List<(LoopTimer Timer, (double Due, long Order) Entry)> postponed = [];
    int firedInFrame;
    long order;

    /// <summary>Seconds since the start.</summary>
    public double Now { get; private set; }

    /// <summary>The length of the current frame in seconds.</summary>
    public float Delta { get; internal set; }

    internal long Frame => loop.FrameCount;

    /// <summary>Completes in the first frame after this time. Up to one millisecond means the next frame.</summary>
    public Task Delay(TimeSpan time, CancellationToken stop = default)
    {
        if (stop.IsCancellationRequested)
            return Task.FromCanceled(stop);
        var done = new TaskCompletionSource();
        var timer = new LoopTimer(this, () => done.TrySetResult());
        timer.FireAfter(time);
        if (!stop.CanBeCanceled)
            return done.Task;
        CancellationTokenRegistration registration = stop.Register(() =>
        {
            timer.Stop();
            done.TrySetCanceled(stop);
        });
        return Finish(done.Task, registration);
    }

    static async Task Finish(Task task, CancellationTokenRegistration registration)
    {
        using (registration)
            await task;
    }

    internal long Enqueue(LoopTimer timer, double due)
    {
        timers.Enqueue(timer, (due, ++order));
        return order;
    }

    internal void BeginFrame(double seconds)
    {
        (Delta, firedInFrame) = ((float)seconds, 0);
        foreach (var (timer, entry) in postponed)
            timers.Enqueue(timer, entry);
        postponed.Clear();
    }

    internal void MoveTo(double moment) => Now = Math.Max(Now, moment);

    /// <summary>Advances to the first timer that is due by a certain time, and fires it.</summary>
    /// <returns>False if there is none.</returns>
    internal bool FireNext(double until)
    {
        while (firedInFrame < MostTimersInFrame && timers.TryPeek(out LoopTimer? timer, out var entry) && entry.Due <= until + Tolerance)
        {
            timers.Dequeue();
            if (timer.Entry != entry.Order)
                continue;
            if (timer.FirstFrame > Frame)
            {
                postponed.Add((timer, entry));
                continue;
            }
            firedInFrame++;
            MoveTo(entry.Due);
            Fire(timer);
            return true;
        }
        return false;
    }

    void Fire(LoopTimer timer)
    {
        try
        {
            timer.Fire();
        }
        catch (Exception error)
        {
            loop.Report(error);
        }
    }
}
