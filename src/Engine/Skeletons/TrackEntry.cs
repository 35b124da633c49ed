namespace VEM.Engine;

/// <summary>An animation as it plays on a track.</summary>
public sealed class TrackEntry
{
    // Doubles, because an idle loop may run for hours and must stay smooth.
    double trackTime;

    // All up to here has been told. Below zero, so that an event at the very start is still to come.
    double toldTime = -1;
    bool hasStarted;
    double fadeTime;
    double fadeDuration;

    internal TrackEntry(SkeletonAnimation animation, int track, bool loop)
    {
        Animation = animation;
        Track = track;
        Loop = loop;
    }

    /// <summary>At its first advance, before its events. Like the others, it is heard only while the entry is on its track.</summary>
    public event Action<TrackEntry>? Start;

    /// <summary>The animation passed one of its named events.</summary>
    public event Action<TrackEntry, SkeletonEvent>? Event;

    /// <summary>The animation reached its end; a looping one does so in every pass.</summary>
    public event Action<TrackEntry>? Complete;

    public SkeletonAnimation Animation { get; }
    public int Track { get; }
    public bool Loop { get; }
    public float TimeScale { get; set; } = 1;

    /// <summary>Seconds since the start, all passes together. Setting it jumps there without the events in between.</summary>
    public float TrackTime
    {
        get => (float)trackTime;
        set
        {
            trackTime = Math.Max(value, 0);
            toldTime = trackTime > 0 ? trackTime : -1;
        }
    }

    public float AnimationStart => 0;
    public float AnimationEnd => Animation.Duration;

    /// <summary>The place inside the animation, from its start to its end.</summary>
    public float AnimationTime =>
        Loop && Animation.Duration > 0 ? (float)(trackTime % Animation.Duration) : (float)Math.Min(trackTime, Animation.Duration);

    /// <summary>The animation that this one is still replacing.</summary>
    internal TrackEntry? Previous { get; private set; }

    /// <summary>How much of the previous animation is left, from 1 to 0.</summary>
    internal float PreviousShare => (float)(1 - fadeTime / fadeDuration);

    internal void FadeFrom(TrackEntry previous, float seconds)
    {
        Previous = previous;
        fadeDuration = seconds;
    }

    internal void Advance(double seconds, Queue<TrackNews> news)
    {
        if (!hasStarted)
            news.Enqueue(new TrackNews(this, null, IsStart: true));
        hasStarted = true;
        AdvanceSilently(seconds);
        if (trackTime > toldTime)
            Tell(toldTime, trackTime, news);
        toldTime = trackTime;
    }

    internal void Announce(TrackNews news) => news.Tell(Start, Event, Complete);

    void AdvanceSilently(double seconds)
    {
        trackTime = Math.Max(trackTime + seconds * TimeScale, 0);
        if (Previous == null)
            return;
        Previous.AdvanceSilently(seconds);
        fadeTime += seconds;
        if (fadeTime >= fadeDuration)
            Previous = null;
    }

    /// <summary>Queues what lies after one time and up to another.</summary>
    void Tell(double after, double upTo, Queue<TrackNews> news)
    {
        double duration = Animation.Duration;
        bool repeats = Loop && duration > 0;

        // One pass early, lest a rounding error swallow what lies on the seam.
        double pass = repeats ? Math.Max(Math.Floor(after / duration) - 1, 0) : 0;
        for (double start = pass * duration; start <= upTo; start = ++pass * duration)
        {
            foreach (SkeletonEvent passed in Animation.Events)
            {
                if (start + passed.Time > after && start + passed.Time <= upTo)
                    news.Enqueue(new TrackNews(this, passed));
            }
            double end = (pass + 1) * duration;
            if (end > after && end <= upTo)
                news.Enqueue(new TrackNews(this, null));
            if (!repeats)
                return;
        }
    }
}
