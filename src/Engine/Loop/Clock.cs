namespace VEM.Engine;

/// <summary>The running game's time, and waiting on it.</summary>
public static class Clock
{
    static GameLoop Loop => GameLoop.Current;

    /// <summary>Seconds of game time since the start.</summary>
    public static double Now => Loop.GameTime.Now;
    public static double RealNow => Loop.RealTime.Now;

    /// <summary>Seconds of game time that this frame counts for.</summary>
    public static float Delta => Loop.GameTime.Delta;
    public static float RealDelta => Loop.RealTime.Delta;

    /// <summary>Seconds of the world's time since the frame before, for what counts on between the server's answers.</summary>
    public static float Passed => (float)Loop.Passed;

    /// <summary>How fast game time passes: 0 is a pause.</summary>
    public static float Scale
    {
        get => Loop.TimeScale;
        set => Loop.TimeScale = Math.Max(0, value);
    }

    /// <summary>Waits in game time; a millisecond or less waits for the next frame.</summary>
    public static Task Delay(TimeSpan time, CancellationToken stop = default) => Loop.GameTime.Delay(time, stop);

    public static Task Delay(int milliseconds, CancellationToken stop = default) => Delay(TimeSpan.FromMilliseconds(milliseconds), stop);

    /// <summary>Waits in real time, which goes on in a pause.</summary>
    public static Task DelayReal(TimeSpan time, CancellationToken stop = default) => Loop.RealTime.Delay(time, stop);

    public static Task DelayReal(int milliseconds, CancellationToken stop = default) =>
        DelayReal(TimeSpan.FromMilliseconds(milliseconds), stop);

    public static Task NextFrame(CancellationToken stop = default) => Loop.RealTime.Delay(TimeSpan.Zero, stop);

    /// <summary>Leaves what follows to the next frame when this one has worked for long already.</summary>
    public static Task EaseFrame() => Loop.HasWorkedLong ? NextFrame() : Task.CompletedTask;

    /// <summary>Waits for a number of frames, in a pause too.</summary>
    public static async Task Frames(int count, CancellationToken stop = default)
    {
        for (int i = 0; i < count; i++)
            await NextFrame(stop);
    }

    /// <summary>Waits for the first frame in which the test is true. If it is true already, no frame passes.</summary>
    public static async Task Until(Func<bool> test, CancellationToken stop = default)
    {
        while (!test())
            await NextFrame(stop);
    }
}
