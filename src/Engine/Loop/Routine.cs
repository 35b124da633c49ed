namespace VEM.Engine;

/// <summary>Work that only runs while its object is visible; see <see cref="Component.StartRoutine"/>.</summary>
public sealed class Routine
{
    readonly CancellationTokenSource stop = new();

    internal Routine() { }

    public bool IsRunning { get; private set; }

    /// <summary>Cancels the routine at its current wait.</summary>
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
