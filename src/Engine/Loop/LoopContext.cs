using System.Collections.Concurrent;

namespace VEM.Engine;

/// <summary>Continues awaited work on the game's thread, at a fixed point of the next frame.</summary>
public sealed class LoopContext(Thread thread) : SynchronizationContext
{
    readonly ConcurrentQueue<(SendOrPostCallback Work, object? State)> ready = new();
    readonly ManualResetEventSlim arrived = new();
    int outside;
    volatile bool closed;

    /// <summary>Whether there is work outside of the game (a request, reading a picture) that will return to it.</summary>
    public bool HasOutsideWork => Volatile.Read(ref outside) > 0;

    /// <summary>Whether the caller is on the game's thread.</summary>
    public bool IsHere => Thread.CurrentThread == thread;

    public bool HasReadyWork => !ready.IsEmpty;

    /// <summary>
    /// Results of outside work wait for this. A host with a virtual clock completes it only between two frames. Otherwise, if a busy machine
    /// holds up the game's thread, a result could arrive in the frame in which its work began, or before the call that began it has returned.
    /// </summary>
    internal Task BetweenFrames { get; set; } = Task.CompletedTask;

    public override void Post(SendOrPostCallback work, object? state)
    {
        if (closed)
            return;
        ready.Enqueue((work, state));
        arrived.Set();
    }

    /// <summary>Only for the game's own thread. Any other thread would wait forever if the game ends.</summary>
    public override void Send(SendOrPostCallback work, object? state)
    {
        if (!IsHere)
            throw new NotSupportedException("Work for the game's thread is posted, not waited for.");
        work(state);
    }

    public override SynchronizationContext CreateCopy() => this;

    /// <summary>
    /// Marks a task that runs outside of the game. A host with a virtual clock doesn't advance the time during such work, so that tests
    /// have the same order of events on every machine.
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
            await BetweenFrames;
            Interlocked.Decrement(ref outside);
        }
    }

    internal void RunReady()
    {
        // Work that arrives meanwhile also belongs to this frame: a chain of completed awaits must not take one frame for each of them. The
        // limit prevents an endless chain from blocking the game.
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

    /// <summary>Blocks until work outside of the game has a result, but not longer than the given time.</summary>
    internal void WaitForOutside(TimeSpan most)
    {
        // The order matters: what arrives after the reset sets the event again.
        arrived.Reset();
        if (ready.IsEmpty)
            arrived.Wait(most);
    }

    internal void Close() => closed = true;
}
