namespace VEM.Engine;

/// <summary>
/// Plays animations on numbered tracks at the same time. A higher track goes over the lower ones where both move a thing.
/// What no track moves stands in the setup pose.
/// </summary>
public sealed class AnimationState(SkeletonData data)
{
    readonly List<TrackEntry?> tracks = [];
    readonly Queue<TrackNews> news = new();
    readonly List<SkeletonPose> fadingPoses = [];
    bool announcing;

    /// <summary>An animation advances for the first time.</summary>
    public event Action<TrackEntry>? Start;

    /// <summary>An animation passed one of its named events.</summary>
    public event Action<TrackEntry, SkeletonEvent>? Event;

    /// <summary>An animation reached its end; a looping one does so in every pass.</summary>
    public event Action<TrackEntry>? Complete;

    public float TimeScale { get; set; } = 1;

    /// <summary>How many seconds a new animation takes to replace the one before it on its track.</summary>
    public float MixTime { get; set; }

    /// <summary>The number of the highest track in use; -1 when none is.</summary>
    public int LastTrack => tracks.FindLastIndex(entry => entry is not null);

    /// <summary>Starts an animation in place of the track's current one. Without a loop it keeps its last pose.</summary>
    /// <exception cref="ArgumentException">The skeleton has no such animation.</exception>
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

    /// <returns>What plays on the track, or null.</returns>
    public TrackEntry? Current(int track) => track < tracks.Count ? tracks[track] : null;

    public void ClearTrack(int track)
    {
        if (track < tracks.Count)
            tracks[track] = null;
    }

    public void ClearTracks() => tracks.Clear();

    /// <summary>Its figure has got another state: what was still to be told is told to nobody.</summary>
    internal void Abandon()
    {
        news.Clear();
        (Start, Event, Complete) = (null, null, null);
    }

    /// <summary>Advances every track, then tells of the events and ends that were passed.</summary>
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
        // A listener may start animations and update this state again; its news then waits for its turn here.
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
