using System.Diagnostics;

namespace VEM.Engine;

/// <summary>
/// The one thread of the game. Its host calls <see cref="Frame"/> with the time that has passed: a window does so with
/// the wall clock, a test with as much as it likes.
/// </summary>
public sealed class GameLoop : IDisposable
{
    /// <summary>A frame never counts for more than this, so that a hiccup does not make motions jump.</summary>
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
        Streams.Bind(this);
    }

    public static GameLoop Current => current ?? throw new InvalidOperationException("No game loop is running.");

    public static bool IsRunning => current is not null;

    /// <summary>The loop whose thread this is; null on every other thread.</summary>
    internal static GameLoop? Here => current is { Context.IsHere: true } loop ? loop : null;

    /// <summary>Errors that nobody awaited or caught; the default writes them to the log.</summary>
    public event Action<Exception>? Fault;

    public LoopContext Context { get; }
    public Stage Stage { get; }
    public PointerInput Input { get; } = new();
    public Clipboard Clipboard { get; } = new();
    public MotionPlayer Motion { get; } = new();

    /// <summary>Silent unless the program sets a real one, which it must do before anything plays.</summary>
    public SoundDevice Sound { get; set; } = SoundDevice.Silent();

    /// <summary>Set by a host that keeps drawn pictures within a budget.</summary>
    public TextureMemory? Textures { get; set; }

    /// <summary>Time that the time scale speeds, slows and stops.</summary>
    public LoopClock GameTime { get; }
    public LoopClock RealTime { get; }
    public float TimeScale { get; set; } = 1;
    public long FrameCount { get; private set; }

    /// <summary>Seconds since the frame before, all of them: those too for which the clocks stood still while the machine slept.</summary>
    public double Passed { get; private set; }

    /// <summary>Frames a second that the host aims at.</summary>
    public int TargetFrameRate { get; set; } = 60;

    public bool CapFrames { get; }

    /// <summary>A frame that has worked for so long leaves to the next one what can wait. Set by a host whose frames somebody watches.</summary>
    public TimeSpan LongWork { get; set; } = TimeSpan.MaxValue;
    long frameBegan;

    internal bool HasWorkedLong => Stopwatch.GetElapsedTime(frameBegan) > LongWork;

    public const double FixedStep = 1.0 / 30;
    double nextStep = FixedStep;

    /// <summary>One frame up to, but without, the drawing; <see cref="EndFrame"/> follows it.</summary>
    public void Frame(double realSeconds)
    {
        // A test runner puts its own in this place, and would wait for work that nobody runs any more.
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
        Streams.FramePassed(FrameCount);
        Stage.RunUpdates();
        Motion.Update(GameTime.Delta, RealTime.Delta);
        Stage.RunLateUpdates();
        Sound.EndFrame(TimeSpan.FromSeconds(passed));
        Stage.Arrange();
    }

    /// <summary>What follows the drawing of a frame.</summary>
    public void EndFrame() => Stage.RunDestructions();

    /// <summary>
    /// Game time goes from one timer or fixed step to the next, and what each makes ready runs before the next one. So their order is
    /// the same at every frame rate and speed, and a pause that one of them sets holds all later ones.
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

    /// <returns>False when neither a timer nor a fixed step is due by that moment.</returns>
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

    /// <summary>Runs one callback of the game; an error in it is reported and the rest of the frame goes on.</summary>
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
