using System.Collections.Concurrent;

namespace VEM.Engine;

/// <summary>Brings awaited work back to the game's thread: what became ready runs at its place in the next frame.</summary>
public sealed class LoopContext(Thread thread) : SynchronizationContext
{
    readonly ConcurrentQueue<(SendOrPostCallback Work, object? State)> ready = new();
    readonly ManualResetEventSlim arrived = new();
    int outside;
    volatile bool closed;

    /// <summary>Whether work runs outside the game (a request, a picture being read) that will come back.</summary>
    public bool HasOutsideWork => Volatile.Read(ref outside) > 0;

    /// <summary>Whether the caller is on the game's thread.</summary>
    public bool IsHere => Thread.CurrentThread == thread;

    public bool HasReadyWork => !ready.IsEmpty;

    public override void Post(SendOrPostCallback work, object? state)
    {
        if (closed)
            return;
        ready.Enqueue((work, state));
        arrived.Set();
    }

    /// <summary>Only for the game's own thread. Another one that waited for a frame would hang when the game ends meanwhile.</summary>
    public override void Send(SendOrPostCallback work, object? state)
    {
        if (!IsHere)
            throw new NotSupportedException("Work for the game's thread is posted, not waited for.");
        work(state);
    }

    public override SynchronizationContext CreateCopy() => this;

    /// <summary>
    /// Marks a task that runs outside the game. A host with a virtual clock lets no game time pass while such work is
    /// on its way, so that tests see the same order of events however fast the machine is.
    /// </summary>
    public async Task<T> Outside<T>(Task<T> task)
    {
        Interlocked.Increment(ref outside);
        try
        {
            return await task;
        }
        finally
        {
            Interlocked.Decrement(ref outside);
        }
    }

    internal void RunReady()
    {
        // Work that arrives meanwhile belongs to this frame as well: a chain of finished awaits must not cost a frame
        // a link. The bound keeps a chain that feeds itself from stopping the game.
        for (int i = 0; i < 100_000 && ready.TryDequeue(out var item); i++)
        {
            try
            {
                item.Work(item.State);
            }
            catch (Exception error)
            {
                GameLoop.Current.Report(error);
            }
        }
    }

    /// <summary>Blocks until outside work has something for the game, at most for the given time.</summary>
    internal void WaitForOutside(TimeSpan most)
    {
        // In this order: what arrives after the reset sets it again.
        arrived.Reset();
        if (ready.IsEmpty)
            arrived.Wait(most);
    }

    internal void Close() => closed = true;
}
