using System.Diagnostics;
using R3;

namespace VEM.Engine;

/// <summary>
/// The game's only thread. The host calls <see cref="Frame"/> with the elapsed time: a window uses the real time, a test any time.
/// </summary>
public sealed class GameLoop : IDisposable
{
    /// <summary>The maximum time of a frame, so that a delay doesn't make animations jump.</summary>
    const double LongestFrame = 0.25;

    readonly SynchronizationContext? outerContext;
    readonly Action deliverInput;
    static GameLoop? current;

    public GameLoop(bool capFrames = true)
    {
        CapFrames = capFrames;
        outerContext = SynchronizationContext.Current;
        Context = new LoopContext(Thread.CurrentThread);
        current = this;
        SynchronizationContext.SetSynchronizationContext(Context);
        deliverInput = Input.Deliver;
        GameTime = new LoopClock(this);
        RealTime = new LoopClock(this);
        Stage = new Stage();
        Stage.Open();
        ObservableSystem.RegisterUnhandledExceptionHandler(error => Current.Report(error));
    }

    public static GameLoop Current => current ?? throw new InvalidOperationException("No game loop is running.");

    public static bool IsRunning => current is not null;

    /// <summary>The loop of the current thread; null on all other threads.</summary>
    internal static GameLoop? Here => current is { Context.IsHere: true } loop ? loop : null;

    /// <summary>Errors that were not awaited or caught. By default they are logged.</summary>
    public event Action<Exception>? Fault;

    public LoopContext Context { get; }
    public Stage Stage { get; }
    public PointerInput Input { get; } = new();
    public Clipboard Clipboard { get; } = new();
    public MotionPlayer Motion { get; } = new();

    /// <summary>Silent by default. The program must set a real device before anything is played.</summary>
    public SoundDevice Sound { get; set; } = SoundDevice.Silent();

    /// <summary>Set by hosts that limit the memory for pictures.</summary>
    public TextureMemory? Textures { get; set; }

    /// <summary>The clock that the time scale speeds up, slows down and stops.</summary>
    public LoopClock GameTime { get; }
    public LoopClock RealTime { get; }
    public float TimeScale { get; set; } = 1;
    public long FrameCount { get; private set; }

    /// <summary>The seconds since the previous frame, including the time for which the machine was asleep.</summary>
    public double Passed { get; private set; }

    /// <summary>The target number of frames per second.</summary>
    public int TargetFrameRate { get; set; } = 60;

    public bool CapFrames { get; }

    /// <summary>A frame that has worked this long postpones everything that can wait. Set by hosts whose frames are watched.</summary>
    public TimeSpan LongWork { get; set; } = TimeSpan.MaxValue;
    long frameBegan;

    internal bool HasWorkedLong => Stopwatch.GetElapsedTime(frameBegan) > LongWork;

    public const double FixedStep = 1.0 / 30;
    double nextStep = FixedStep;

    /// <summary>Runs one frame without the drawing. <see cref="EndFrame"/> must follow.</summary>
    public void Frame(double realSeconds)
    {
        // A test runner sets its own context here, and would wait for work that is never run.
        SynchronizationContext.SetSynchronizationContext(Context);
        double passed = CapFrames ? Math.Min(realSeconds, LongestFrame) : realSeconds;
        FrameCount++;
        frameBegan = Stopwatch.GetTimestamp();
        Passed = realSeconds;
        RealTime.BeginFrame(passed);
        RealTime.MoveTo(RealTime.Now + passed);
        GameTime.BeginFrame(passed * TimeScale);

        Guard(deliverInput);
        PassGameTime(passed);
        while (RealTime.FireNext(RealTime.Now)) { }
        Context.RunReady();
        Stage.RunStarts();
        Stage.RunUpdates();
        Motion.Update(GameTime.Delta, RealTime.Delta);
        Stage.RunLateUpdates();
        Sound.EndFrame(TimeSpan.FromSeconds(passed));
        Stage.Arrange();
    }

    /// <summary>Must be called after a frame has been drawn.</summary>
    public void EndFrame() => Stage.RunDestructions();

    /// <summary>
    /// Game time advances from one timer or fixed step to the next. After each of them, everything that it has triggered runs first. So the
    /// order is the same at every frame rate and speed, and a pause also stops the timers that are due later in the same frame.
    /// </summary>
    void PassGameTime(double realSeconds)
    {
        double start = GameTime.Now;
        float scale = TimeScale;
        double end = start + realSeconds * scale;
        while (RunNextBy(end))
        {
            Context.RunReady();
            if (scale > 0 && scale != TimeScale)
                end = GameTime.Now + (end - GameTime.Now) * TimeScale / scale;
            scale = TimeScale;
        }
        GameTime.MoveTo(end);
        GameTime.Delta = (float)(end - start);
    }

    /// <returns>False if neither a timer nor a fixed step is due by then.</returns>
    bool RunNextBy(double moment)
    {
        bool stepIsDue = TimeScale > 0 && nextStep <= moment + LoopClock.Tolerance;
        if (GameTime.FireNext(stepIsDue ? nextStep : moment))
            return true;
        if (!stepIsDue)
            return false;
        GameTime.MoveTo(nextStep);
        nextStep += FixedStep;
        Stage.RunFixedUpdates();
        return true;
    }

    /// <summary>Runs a callback of the game. An error is reported, and the rest of the frame continues.</summary>
    internal void Guard(Action action)
    {
        try
        {
            action();
        }
        catch (Exception error)
        {
            Report(error);
        }
    }

    internal void Report(Exception error)
    {
        if (Fault is { } handler)
            handler(error);
        else
            Trace.TraceError(error.ToString());
    }

    public void Dispose()
    {
        Stage.Dispose();
        Context.Close();
        SynchronizationContext.SetSynchronizationContext(outerContext);
        if (current == this)
            current = null;
    }
}
