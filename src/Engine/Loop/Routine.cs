using System.Runtime.CompilerServices;

namespace VEM.Engine;

/// <summary>Work that lasts only while its object is shown; see <see cref="Component.StartRoutine"/>. Awaiting it waits for its end or its stop.</summary>
public sealed class Routine
{
    readonly CancellationTokenSource stop = new();
    Task done = Task.CompletedTask;

    internal Routine() { }

    public bool IsRunning { get; private set; }

    /// <summary>Ends the routine at the wait in which it stands.</summary>
    public void Stop()
    {
        IsRunning = false;
        GameLoop.Current.Guard(stop.Cancel);
    }

    public TaskAwaiter GetAwaiter() => done.GetAwaiter();

    internal void Start(Func<CancellationToken, Task> work)
    {
        IsRunning = true;
        done = Run(work);
    }

    async Task Run(Func<CancellationToken, Task> work)
    {
        try
        {
            await work(stop.Token);
        }
        catch (OperationCanceledException) { }
        catch (Exception error) when (GameLoop.IsRunning)
        {
            GameLoop.Current.Report(error);
        }
        IsRunning = false;
    }
}
