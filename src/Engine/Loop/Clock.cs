namespace VEM.Engine;

/// <summary>The time of the running game, and methods to wait.</summary>
public static class Clock
{
    static GameLoop Loop => GameLoop.Current;

    /// <summary>Seconds of game time since the start.</summary>
    public static double Now => Loop.GameTime.Now;
    public static double RealNow => Loop.RealTime.Now;

    /// <summary>The game time of this frame in seconds.</summary>
    public static float Delta => Loop.GameTime.Delta;
    public static float RealDelta => Loop.RealTime.Delta;

    /// <summary>
    /// The seconds since the previous frame, including the time for which the machine was asleep. For countdowns that continue between the
    /// server's answers.
    /// </summary>
    public static float Passed => (float)Loop.Passed;

    /// <summary>The speed of game time; 0 is a pause.</summary>
    public static float Scale
    {
        get => Loop.TimeScale;
        set => Loop.TimeScale = Math.Max(0, value);
    }

    /// <summary>Waits in game time. Up to one millisecond means until the next frame.</summary>
    public static Task Delay(TimeSpan time, CancellationToken stop = default) => Loop.GameTime.Delay(time, stop);

    public static Task Delay(int milliseconds, CancellationToken stop = default) => Delay(TimeSpan.FromMilliseconds(milliseconds), stop);

    /// <summary>Waits in real time, which isn't affected by pauses.</summary>
    public static Task DelayReal(TimeSpan time, CancellationToken stop = default) => Loop.RealTime.Delay(time, stop);

    public static Task DelayReal(int milliseconds, CancellationToken stop = default) =>
        DelayReal(TimeSpan.FromMilliseconds(milliseconds), stop);

    public static Task NextFrame(CancellationToken stop = default) => Loop.RealTime.Delay(TimeSpan.Zero, stop);

    /// <summary>Waits for the next frame if this one has already taken long.</summary>
    public static Task EaseFrame(CancellationToken stop = default) => Loop.HasWorkedLong ? NextFrame(stop) : Task.CompletedTask;

    /// <summary>Waits for a number of frames, even during a pause.</summary>
    public static async Task Frames(int count, CancellationToken stop = default)
    {
        for (int i = 0; i < count; i++)
            await NextFrame(stop);
    }

    /// <summary>Waits for the first frame in which the condition is true. If it is already true, this returns immediately.</summary>
    public static async Task Until(Func<bool> test, CancellationToken stop = default)
    {
        while (!test())
            await NextFrame(stop);
    }
}
