namespace VEM.Engine;

/// <summary>
/// Plays animations on numbered tracks at the same time. If several tracks animate the same property, the highest one is used. Everything
/// else is in the setup pose.
/// </summary>
public sealed class AnimationState(SkeletonData data)
{
    readonly List<TrackEntry?> tracks = [];
    readonly Queue<TrackNews> news = new();
    readonly List<SkeletonPose> fadingPoses = [];
    bool announcing;

    /// <summary>Called when an animation advances for the first time.</summary>
    public event Action<TrackEntry>? Start;

    /// <summary>Called when an animation has reached one of its named events.</summary>
    public event Action<TrackEntry, SkeletonEvent>? Event;

    /// <summary>Called when an animation has reached its end. For a looping one, this happens in each loop.</summary>
    public event Action<TrackEntry>? Complete;

    public float TimeScale { get; set; } = 1;

    /// <summary>How many seconds the transition to a new animation takes on the same track.</summary>
    public float MixTime { get; set; }

    /// <summary>The number of the highest track in use; -1 when none is.</summary>
    public int LastTrack => tracks.FindLastIndex(entry => entry is not null);

    /// <summary>Replaces the track's animation. Without a loop, it stops at its last pose.</summary>
    /// <exception cref="ArgumentException">The skeleton doesn't have this animation.</exception>
    public TrackEntry SetAnimation(int track, string name, bool loop)
    {
        SkeletonAnimation animation = data.FindAnimation(name)
            ?? throw new ArgumentException($"The skeleton '{data.Name}' has no animation '{name}'.", nameof(name));
        while (tracks.Count <= track)
            tracks.Add(null);
        var entry = new TrackEntry(animation, track, loop);
        if (MixTime > 0 && tracks[track] is { } previous)
            entry.FadeFrom(previous, MixTime);
        return tracks[track] = entry;
    }

    /// <returns>The animation on the track; null if there is none.</returns>
    public TrackEntry? Current(int track) => track < tracks.Count ? tracks[track] : null;

    public void ClearTrack(int track)
    {
        if (track < tracks.Count)
            tracks[track] = null;
    }

    /// <summary>Called when the figure gets another state. Events that are still pending are dropped.</summary>
    internal void Abandon()
    {
        news.Clear();
        Start = null;
        Event = null;
        Complete = null;
    }

    /// <summary>Advances all tracks, and then raises the events that were reached.</summary>
    public void Update(float seconds)
    {
        foreach (TrackEntry? entry in tracks)
            entry?.Advance(seconds * TimeScale, news);
        Announce();
    }

    public void Apply(Skeleton skeleton)
    {
        if (skeleton.Data != data)
            throw new ArgumentException($"The skeleton is no '{data.Name}'.", nameof(skeleton));
        SkeletonPose pose = skeleton.StartPose();
        foreach (TrackEntry? entry in tracks)
        {
            if (entry != null)
                Apply(entry, pose, 0);
        }
    }

    void Apply(TrackEntry entry, SkeletonPose pose, int depth)
    {
        if (entry.Previous is { } previous)
        {
            if (fadingPoses.Count == depth)
                fadingPoses.Add(new SkeletonPose(data.Setup));
            SkeletonPose old = fadingPoses[depth];
            old.CopyFrom(pose);
            Apply(previous, old, depth + 1);
            entry.Animation.Apply(pose, entry.AnimationTime);
            pose.Approach(old, entry.PreviousShare);
        }
        else
        {
            entry.Animation.Apply(pose, entry.AnimationTime);
        }
    }

    void Announce()
    {
        // A handler may start animations and update this state again. The resulting events are raised later, by this loop.
        if (announcing)
            return;
        announcing = true;
        try
        {
            while (news.TryDequeue(out TrackNews next))
            {
                if (Current(next.Entry.Track) == next.Entry)
                    next.Entry.Announce(next);
                next.Tell(Start, Event, Complete);
            }
        }
        finally
        {
            announcing = false;
        }
    }
}

/// <param name="Event">The event that was passed; null for the start and the end of the animation.</param>
internal readonly record struct TrackNews(TrackEntry Entry, SkeletonEvent? Event, bool IsStart = false)
{
    public void Tell(Action<TrackEntry>? start, Action<TrackEntry, SkeletonEvent>? passed, Action<TrackEntry>? complete)
    {
        if (Event is not null)
            passed?.Invoke(Entry, Event);
        else
            (IsStart ? start : complete)?.Invoke(Entry);
    }
}
