namespace VEM.Engine;

/// <summary>An animation that is played on a track.</summary>
public sealed class TrackEntry
{
    // A double, because an idle animation can run for hours and must stay smooth.
    double trackTime;

    // All events up to this time have been raised. It starts below 0, so that events at 0 are included.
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

    /// <summary>
    /// Called when it first advances, before its events. All these events are only raised while the entry is on its track.
    /// </summary>
    public event Action<TrackEntry>? Start;

    /// <summary>Called when the animation has reached one of its named events.</summary>
    public event Action<TrackEntry, SkeletonEvent>? Event;

    /// <summary>Called when the animation has reached its end. For a looping one, this happens in each loop.</summary>
    public event Action<TrackEntry>? Complete;

    public SkeletonAnimation Animation { get; }
    public int Track { get; }
    public bool Loop { get; }
    public float TimeScale { get; set; } = 1;

    /// <summary>The seconds since the start, including all loops. Setting it skips the events in between.</summary>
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

    /// <summary>The time within the animation, from its start to its end.</summary>
    public float AnimationTime =>
        Loop && Animation.Duration > 0 ? (float)(trackTime % Animation.Duration) : (float)Math.Min(trackTime, Animation.Duration);

    /// <summary>The animation from which the transition to this one started; null when it is over.</summary>
    internal TrackEntry? Previous { get; private set; }

    /// <summary>The weight of the previous animation, from 1 to 0.</summary>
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

    /// <summary>Queues the events between two times, without the first and including the second.</summary>
    void Tell(double after, double upTo, Queue<TrackNews> news)
    {
        double duration = Animation.Duration;
        bool repeats = Loop && duration > 0;

        // Starts one loop early, so that a rounding error doesn't skip events at the end of a loop.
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
