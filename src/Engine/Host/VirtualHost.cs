using System.Numerics;
using SkiaSharp;

namespace VEM.Engine;

/// <summary>
/// Runs the game without a window, on a clock that moves only when told: for tests and still pictures. A minute of play
/// takes milliseconds.
/// </summary>
public sealed class VirtualHost : IDisposable
{
    static readonly TimeSpan outsidePatience = TimeSpan.FromSeconds(20);
    readonly StageRenderer renderer;
    readonly List<Exception> faults = [];

    public VirtualHost(int framesPerSecond = 60)
    {
        Loop = new GameLoop(capFrames: false);
        Loop.Fault += faults.Add;
        FrameTime = 1.0 / framesPerSecond;
        renderer = new StageRenderer(Loop.Stage);
    }

    public GameLoop Loop { get; }
    public double FrameTime { get; set; }

    /// <summary>Errors that reached nobody.</summary>
    public IReadOnlyList<Exception> Faults => faults;

    /// <summary>Takes the errors that a test has caused on purpose out of <see cref="Faults"/>, and counts them.</summary>
    public int Excuse<T>()
        where T : Exception => faults.RemoveAll(fault => fault is T);

    /// <summary>
    /// One frame. Work outside the game (requests, pictures being read) ends first, with all that it leads to: otherwise as many
    /// frames would pass as the machine is slow.
    /// </summary>
    public void Step()
    {
        TakeContext();
        DateTime end = DateTime.UtcNow + outsidePatience;
        while (Loop.Context.HasOutsideWork && DateTime.UtcNow < end)
        {
            Loop.Context.WaitForOutside(TimeSpan.FromMilliseconds(50));
            Loop.Context.RunReady();
        }
        Loop.Frame(FrameTime);
        Loop.EndFrame();
    }

    // A test runner puts a context of its own before the loop's. It waits for all that was posted through it, and would
    // wait for ever for what arrives after the last step.
    void TakeContext() => SynchronizationContext.SetSynchronizationContext(Loop.Context);

    public void Run(double seconds)
    {
        for (double end = Loop.RealTime.Now + seconds - 1e-9; Loop.RealTime.Now < end; )
            Step();
    }

    /// <summary>Steps until the test holds; false when it did not within the given game seconds.</summary>
    public bool RunUntil(Func<bool> test, double seconds = 30)
    {
        // Also when no step is needed.
        TakeContext();
        for (double end = Loop.RealTime.Now + seconds; !test(); Step())
        {
            if (Loop.RealTime.Now >= end)
                return false;
        }
        return true;
    }

    /// <summary>Steps until a task has ended and gives its result or its error.</summary>
    public T Await<T>(Task<T> task, double seconds = 60)
    {
        RunUntil(() => task.IsCompleted, seconds);
        return task.IsCompleted ? task.GetAwaiter().GetResult() : throw new TimeoutException("The task has not ended.");
    }

    public void Await(Task task, double seconds = 60)
    {
        RunUntil(() => task.IsCompleted, seconds);
        if (!task.IsCompleted)
            throw new TimeoutException("The task has not ended.");
        task.GetAwaiter().GetResult();
    }

    /// <summary>Presses and releases at a place on the stage, and lets the delayed click pass.</summary>
    public void Tap(Vector2 position)
    {
        Loop.Input.Report(0, TouchPhase.Down, position);
        Step();
        Loop.Input.Report(0, TouchPhase.Up, position);
        Run(0.15);
    }

    public void Tap(SceneObject scene) => Tap(scene.Place.ToWorld(scene.Place.Rect.Center));

    public void Drag(Vector2 from, Vector2 to, int steps = 10)
    {
        Loop.Input.Report(0, TouchPhase.Down, from);
        Step();
        for (int i = 1; i <= steps; i++)
        {
            Loop.Input.Report(0, TouchPhase.Move, Vector2.Lerp(from, to, i / (float)steps));
            Step();
        }
        Loop.Input.Report(0, TouchPhase.Up, to);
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
