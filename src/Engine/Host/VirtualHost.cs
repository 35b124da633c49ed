using System.Numerics;
using SkiaSharp;

namespace VEM.Engine;

/// <summary>
/// Runs the game without a window, on a clock that only moves when it is told to: for tests and pictures. A minute of the game takes
/// milliseconds.
/// </summary>
public sealed class VirtualHost : IDisposable
{
    static readonly TimeSpan outsideTimeout = TimeSpan.FromSeconds(20);

    /// <summary>More game seconds than anything takes that ends at all.</summary>
    const double LongestPlay = 600;

    readonly StageRenderer renderer;
    readonly List<Exception> faults = [];
    TaskCompletionSource betweenFrames = new();

    public VirtualHost(int framesPerSecond = 60)
    {
        Loop = new GameLoop(capFrames: false);
        Loop.Fault += faults.Add;
        Loop.Context.BetweenFrames = betweenFrames.Task;
        FrameTime = 1.0 / framesPerSecond;
        renderer = new StageRenderer(Loop.Stage);
    }

    public GameLoop Loop { get; }
    public double FrameTime { get; set; }

    /// <summary>Errors that were not caught.</summary>
    public IReadOnlyList<Exception> Faults => faults;

    /// <summary>Removes errors that a test has caused intentionally from <see cref="Faults"/>, and returns how many there were.</summary>
    public int Excuse<T>()
        where T : Exception => faults.RemoveAll(fault => fault is T);

    /// <summary>
    /// Runs one frame. It first waits for everything that runs outside of the game (requests, reading pictures) and its consequences.
    /// Otherwise the number of frames would depend on the speed of the machine.
    /// </summary>
    public void Step()
    {
        TakeContext();
        if (Loop.Context.HasOutsideWork)
            TakeResults();
        Loop.Frame(FrameTime);
        Loop.EndFrame();
    }

    void TakeResults()
    {
        betweenFrames.SetResult();
        DateTime end = DateTime.UtcNow + outsideTimeout;
        while (Loop.Context.HasOutsideWork && DateTime.UtcNow < end)
        {
            Loop.Context.WaitForOutside(TimeSpan.FromMilliseconds(50));
            Loop.Context.RunReady();
        }
        betweenFrames = new();
        Loop.Context.BetweenFrames = betweenFrames.Task;
    }

    // A test runner sets its own context in place of the loop's. It waits for everything that was posted to it, including what arrives
    // after the last step and is never run.
    void TakeContext() => SynchronizationContext.SetSynchronizationContext(Loop.Context);

    public void Run(double seconds)
    {
        for (double end = Loop.RealTime.Now + seconds - 1e-9; Loop.RealTime.Now < end; )
            Step();
    }

    /// <summary>Runs frames until the condition is true. Returns false if it isn't within the given game seconds.</summary>
    public bool RunUntil(Func<bool> test, double seconds = 30)
    {
        // This is necessary even if no step is.
        TakeContext();
        for (double end = Loop.RealTime.Now + seconds; !test(); Step())
        {
            if (Loop.RealTime.Now >= end)
                return false;
        }
        return true;
    }

    /// <summary>Runs frames until a task has ended. Returns its result or throws its error.</summary>
    public T Await<T>(Task<T> task, double seconds = 60)
    {
        Await((Task)task, seconds);
        return task.Result;
    }

    public void Await(Task task, double seconds = 60)
    {
        if (!RunUntil(() => task.IsCompleted, seconds))
            throw new TimeoutException("The task has not ended.");
        task.GetAwaiter().GetResult();
    }

    /// <summary>Begins something on the game's thread, and steps until it has ended.</summary>
    public void Play(Func<Task> work)
    {
        TakeContext();
        Await(work(), LongestPlay);
    }

    /// <summary>Presses and releases at a position on the stage, and waits for the delayed click.</summary>
    public void Tap(Vector2 position)
    {
        Play(() => Loop.Input.Press(position));
        Run(0.15);
    }

    public void Tap(SceneObject scene) => Tap(scene.Place.ToWorld(scene.Place.Rect.Center));

    public void Drag(Vector2 from, Vector2 to, int steps = 10)
    {
        Play(() => Loop.Input.Drag(from, to, steps));
        Step();
    }

    public SKImage Picture(int width = 1280, int height = 720)
    {
        using SKSurface surface = SKSurface.Create(new SKImageInfo(width, height));
        renderer.Draw(surface.Canvas, width, height);
        return surface.Snapshot();
    }

    public void Save(string file)
    {
        using SKImage picture = Picture();
        using SKData data = picture.Encode(SKEncodedImageFormat.Png, 90);
        using FileStream stream = File.Create(file);
        data.SaveTo(stream);
    }

    public void Dispose()
    {
        renderer.Dispose();
        Loop.Dispose();
    }
}
