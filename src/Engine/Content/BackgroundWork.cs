using System.Collections.Concurrent;

namespace VEM.Engine;

/// <summary>Runs work on background threads. The caller continues on the game's thread.</summary>
static class BackgroundWork
{
    static readonly Lazy<BlockingCollection<Task>> quietWork = new(StartQuietThread);

    public static Task<T> Run<T>(Func<Task<T>> work) => Return(Task.Run(work));

    public static Task<T> Run<T>(Func<T> work) => Run(() => Task.FromResult(work()));

    /// <summary>
    /// For work that isn't urgent, while the player is active. It runs one task at a time, where it doesn't delay the frames
    /// (see <see cref="SpareProcessor"/>).
    /// </summary>
    public static Task<T> RunAtLowPriority<T>(Func<T> work)
    {
        var task = new Task<T>(work);
        quietWork.Value.Add(task);
        return Return(task);
    }

    static Task<T> Return<T>(Task<T> task) => GameLoop.Here is { } loop ? loop.Context.Outside(task) : task;

    static BlockingCollection<Task> StartQuietThread()
    {
        var queue = new BlockingCollection<Task>();
        new Thread(() => WorkQuietly(queue)) { Name = "Quiet work", IsBackground = true }.Start();
        return queue;
    }

    static void WorkQuietly(BlockingCollection<Task> queue)
    {
        SpareProcessor.Take();
        foreach (Task task in queue.GetConsumingEnumerable())
            task.RunSynchronously();
    }
}
