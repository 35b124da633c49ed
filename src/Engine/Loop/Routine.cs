namespace VEM.Engine;

/// <summary>Work that lasts only while its object is shown; see <see cref="Component.StartRoutine"/>.</summary>
public sealed class Routine
{
    readonly CancellationTokenSource stop = new();

    internal Routine() { }

    public bool IsRunning { get; private set; }

    /// <summary>Ends the routine at the wait in which it stands.</summary>
    public void Stop()
    {
        IsRunning = false;
        GameLoop.Current.Guard(stop.Cancel);
    }

    internal void Start(Func<CancellationToken, Task> work)
    {
        IsRunning = true;
        _ = Run(work);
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
