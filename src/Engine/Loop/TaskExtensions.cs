namespace VEM.Engine;

public static class TaskExtensions
{
    /// <summary>Lets a task run on its own. Cancellation ends it silently; an error is reported to the loop.</summary>
    // No async void: a test runner would wait for it, though nothing runs the loop any more.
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

    /// <summary>Awaits a task and tells by a flag, not by an exception, that it was cancelled.</summary>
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
