namespace VEM.Engine;

public static class TaskExtensions
{
    /// <summary>Runs a task without waiting for it. Cancellation is ignored, and errors are reported to the loop.</summary>
    // Not async void: a test runner would wait for it, although the loop no longer runs.
    public static void Forget(this Task task) => _ = Watch(task);

    static async Task Watch(Task task)
    {
        try
        {
            await task;
        }
        catch (OperationCanceledException) { }
        catch (Exception error)
        {
            if (GameLoop.IsRunning)
                GameLoop.Current.Report(error);
        }
    }

    /// <summary>Awaits a task and returns whether it was cancelled, instead of throwing.</summary>
    public static async Task<bool> IsCanceled(this Task task)
    {
        try
        {
            await task;
            return false;
        }
        catch (OperationCanceledException)
        {
            return true;
        }
    }
}
