using System.Collections.Concurrent;

namespace VEM.Engine.Tests;

/// <summary>Runs a test like the game: after each await, the code continues on the same thread.</summary>
sealed class GameThread : SynchronizationContext
{
    readonly BlockingCollection<(SendOrPostCallback Work, object? State)> ready = [];

    public static void Run(Func<Task> test)
    {
        SynchronizationContext? outer = Current;
        var thread = new GameThread();
        SetSynchronizationContext(thread);
        try
        {
            Task task = test();
            task.ContinueWith(_ => thread.ready.CompleteAdding(), TaskScheduler.Default);
            foreach (var (work, state) in thread.ready.GetConsumingEnumerable())
                work(state);
            task.GetAwaiter().GetResult();
        }
        finally
        {
            SetSynchronizationContext(outer);
        }
    }

    public override void Post(SendOrPostCallback work, object? state)
    {
        if (!ready.IsAddingCompleted)
            ready.Add((work, state));
    }
}
