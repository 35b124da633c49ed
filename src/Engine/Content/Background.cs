namespace VEM.Engine;

/// <summary>Work beside the game's thread, whose result comes back to it.</summary>
static class Background
{
    public static Task<T> Run<T>(Func<Task<T>> work)
    {
        Task<T> task = Task.Run(work);
        return GameLoop.IsRunning && GameLoop.Current.Context.IsHere ? GameLoop.Current.Context.Outside(task) : task;
    }

    public static Task<T> Run<T>(Func<T> work) => Run(() => Task.FromResult(work()));
}
