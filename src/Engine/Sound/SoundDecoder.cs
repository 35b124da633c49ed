using SDL;
using static SDL.SDL3;

namespace VEM.Engine;

/// <summary>The thread that decodes the sounds that are being played.</summary>
sealed class SoundDecoder : IDisposable
{
    // The buffers last ten times as long.
    static readonly TimeSpan pause = TimeSpan.FromMilliseconds(60);

    readonly List<SampleFeed> feeds = [];
    readonly AutoResetEvent news = new(false);
    readonly Thread thread;
    volatile bool stopped;

    public SoundDecoder()
    {
        thread = new Thread(Run) { Name = "Sound decoder", IsBackground = true };
        thread.Start();
    }

    public void Add(SampleFeed feed)
    {
        if (feed.IsDone)
            return;
        lock (feeds)
        {
            if (!feeds.Contains(feed))
                feeds.Add(feed);
        }
        news.Set();
    }

    void Run()
    {
        // The thread priorities of .NET have no effect on Linux.
        SDL_SetCurrentThreadPriority(SDL_ThreadPriority.SDL_THREAD_PRIORITY_HIGH);
        var round = new List<SampleFeed>();
        while (!stopped)
        {
            round.Clear();
            lock (feeds)
                round.AddRange(feeds);
            bool busy = false;
            foreach (SampleFeed feed in round)
            {
                // A closed feed is filled one last time, which closes its file.
                bool done = feed.IsDone;
                busy |= feed.Fill();
                if (done)
                    Remove(feed);
            }
            if (!busy)
                news.WaitOne(round.Count == 0 ? Timeout.InfiniteTimeSpan : pause);
        }
    }

    void Remove(SampleFeed feed)
    {
        lock (feeds)
            feeds.Remove(feed);
    }

    public void Dispose()
    {
        stopped = true;
        news.Set();
        thread.Join();
        news.Dispose();
    }
}
