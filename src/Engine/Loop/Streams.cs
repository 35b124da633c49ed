/*
 * Routes R3's default time and frame providers to the loop passed to Bind. Operators that wait for
 * frames register work items, and each FramePassed call runs those waiting once, keeping the ones
 * that ask to continue. All of it is static, so a new loop needs Bind again to replace the old
 * clock.
 */
using R3;

namespace VEM.Engine;

/// <summary>Lets reactive streams use the game's time: their delays are in game time, and their frames are the game's.</summary>
static class Streams
{
    static readonly LoopFrames frames = new();

    public static void Bind(GameLoop loop)
    {
        // Drops items registered under an earlier loop, which would otherwise run in this one.
        frames.Reset();
        ObservableSystem.DefaultTimeProvider = loop.GameTime;
        ObservableSystem.DefaultFrameProvider = frames;
        ObservableSystem.RegisterUnhandledExceptionHandler(error => GameLoop.Current.Report(error));
    }

    public static void FramePassed(long frame) => frames.Run(frame);

    sealed class LoopFrames : FrameProvider
    {
        readonly List<IFrameRunnerWorkItem> items = [];
        readonly List<IFrameRunnerWorkItem> running = [];
        long now;

        public override long GetFrameCount() => now;

        public override void Register(IFrameRunnerWorkItem callback) => items.Add(callback);

        public void Reset()
        {
            items.Clear();
            now = 0;
        }

        public void Run(long frame)
        {
            now = frame;
            if (items.Count == 0)
                return;
            // Items registered while these run land in the emptied list and wait for the next
            // call.
            running.AddRange(items);
            items.Clear();
            foreach (IFrameRunnerWorkItem item in running)
            {
                try
                {
                    // An item that returns false or throws is not added again.
                    if (item.MoveNext(frame))
                        items.Add(item);
                }
                catch (Exception error)
                {
                    GameLoop.Current.Report(error);
                }
            }
            running.Clear();
        }
    }
}
