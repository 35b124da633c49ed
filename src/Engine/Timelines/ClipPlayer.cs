namespace VEM.Engine;

/// <summary>
/// Plays the tracks and markers of its object and of everything below, except for those of other players. Tracks are updated once per
/// frame. Markers and the end are timers of the clock, so their order relative to waits and fixed steps doesn't depend on the frame rate.
/// </summary>
public abstract class ClipPlayer : Component, IAnimated, IPausable
{
    readonly List<TrackBase> tracks = [];
    readonly List<(float Time, Marker Marker)> cues = [];
    List<ClipPart>? parts;
    LoopTimer? timer;
    float lastTime;
    int nextCue;

    // The clip was at `position` when the clock was at `since`.
    double position;
    double since;

    /// <summary>Whether it continues while the game is paused.</summary>
    public bool RealTime { get; set; }

    /// <summary>The speed of the clip; 0 stops it.</summary>
    public float Speed
    {
        get;
        set
        {
            Settle();
            field = Math.Max(0, value);
            Schedule();
        }
    } = 1;

    /// <summary>
    /// The seconds since the beginning of the clip. Setting it jumps to that time without triggering the markers on the way.
    /// </summary>
    public float Time
    {
        get => (float)Position;
        set
        {
            Seek(Math.Clamp(value, 0, Duration));
            Apply();
        }
    }

    public float Duration
    {
        get
        {
            if (parts is null)
                Gather();
            return GivenLength > 0 ? GivenLength : lastTime;
        }
    }

    /// <summary>Whether the clip is playing; false while it is paused.</summary>
    public bool IsPlaying { get; private set; }
    public bool IsPaused { get; private set; }

    /// <summary>The name by which tracks and markers refer to the clip.</summary>
    private protected abstract string ClipName { get; }

    /// <summary>The clip's length in seconds; 0 to end with its last key or marker.</summary>
    private protected abstract float GivenLength { get; }
    private protected abstract bool Repeats { get; }

    LoopClock OwnClock => RealTime ? GameLoop.Current.RealTime : GameLoop.Current.GameTime;
    double Position => IsPlaying ? Math.Min(position + (OwnClock.Now - since) * Speed, Duration) : position;

    /// <summary>How often the clip reaches a marker whose track has a name with this word.</summary>
    public int CountMarkers(string track)
    {
        float duration = Duration;
        return cues.Count(cue => cue.Time <= duration && cue.Marker.Track.Contains(track));
    }

    public virtual void Pause()
    {
        if (!IsPlaying)
            return;
        Halt();
        IsPaused = true;
    }

    public virtual void Resume()
    {
        if (IsPaused)
            Run();
    }

    protected internal override void OnEnable() => GameLoop.Current.Motion.Add(this);

    protected internal override void OnDisable() => GameLoop.Current.Motion.Remove(this);

    void IAnimated.Advance(float gameSeconds, float realSeconds)
    {
        if (IsPlaying)
            Apply();
    }

    /// <summary>Called when a clip that doesn't repeat has reached its end.</summary>
    private protected abstract void OnEnd();

    /// <summary>Called when a clip restarts, while the last frame is still visible.</summary>
    private protected virtual void OnWrap() { }

    private protected IEnumerable<T> Own<T>()
        where T : Component => Object.GetAllInChildren<T>().Where(each => each.Object.GetInParents<ClipPlayer>() == this);

    /// <summary>Finds all tracks and markers again.</summary>
    private protected void Gather()
    {
        parts = [.. Own<ClipPart>()];
        Choose();
    }

    /// <summary>Selects those that belong to the clip.</summary>
    private protected void Choose()
    {
        tracks.Clear();
        cues.Clear();
        lastTime = 0;
        foreach (ClipPart part in parts ??= [.. Own<ClipPart>()])
        {
            if (!part.IsIn(ClipName))
                continue;
            lastTime = Math.Max(lastTime, part.Delay + part.Length);
            if (part is TrackBase track)
                tracks.Add(track);
            else if (part is Marker marker)
                AddCues(marker);
        }
    }

    void AddCues(Marker marker)
    {
        foreach (float at in marker.At)
        {
            // Markers at the same time are triggered in the order in which they are written.
            int place = cues.Count;
            while (place > 0 && cues[place - 1].Time > marker.Delay + at)
                place--;
            cues.Insert(place, (marker.Delay + at, marker));
        }
    }

    /// <summary>Starts or continues at the current time.</summary>
    private protected void Run()
    {
        IsPlaying = true;
        IsPaused = false;
        since = OwnClock.Now;
        Schedule();
    }

    /// <summary>Stops at the current time.</summary>
    private protected void Halt()
    {
        Settle();
        IsPlaying = IsPaused = false;
        Schedule();
    }

    /// <summary>Stops at the beginning, and resets everything that the clip has changed.</summary>
    private protected void Rewind()
    {
        Halt();
        Seek(0);
        // In reverse order, because a track may have started with the values that another one had changed.
        for (int i = tracks.Count - 1; i >= 0; i--)
        {
            if (i < tracks.Count && !tracks[i].IsDestroyed)
                tracks[i].Rest();
        }
    }

    private protected void Apply()
    {
        float time = Time;
        // Showing or hiding objects can change the player's clip meanwhile.
        for (int i = 0; i < tracks.Count; i++)
        {
            if (!tracks[i].IsDestroyed)
                tracks[i].Apply(time);
        }
    }

    void Seek(float time)
    {
        position = time;
        since = OwnClock.Now;
        nextCue = 0;
        while (time > 0 && nextCue < cues.Count && cues[nextCue].Time <= time)
            nextCue++;
        Schedule();
    }

    void Settle()
    {
        if (IsPlaying)
            (position, since) = (Position, OwnClock.Now);
    }

    bool HasCueAhead => nextCue < cues.Count && cues[nextCue].Time <= Duration;

    /// <summary>The seconds of the clip until the next marker or the end, whatever its speed.</summary>
    double WayAhead => Math.Max(0, (HasCueAhead ? cues[nextCue].Time : Duration) - position);

    void Schedule()
    {
        timer?.Stop();
        if (!IsPlaying || Speed == 0 || (Repeats && Duration == 0 && !HasCueAhead))
            return;
        if (timer?.Clock != OwnClock)
            timer = new LoopTimer(OwnClock, Arrive);
        timer.FireAt(since + WayAhead / Speed);
    }

    void Arrive()
    {
        double way = WayAhead;
        (position, since) = (position + way, since + way / Speed);
        if (HasCueAhead)
            PassCue();
        else if (Repeats)
            Wrap();
        else
            End();
    }

    void PassCue()
    {
        Marker marker = cues[nextCue++].Marker;
        Schedule();
        Apply();
        if (!marker.IsDestroyed)
            marker.Pass(this);
    }

    void Wrap()
    {
        Apply();
        (position, nextCue) = (0, 0);
        Schedule();
        OnWrap();
    }

    void End()
    {
        position = Duration;
        Apply();
        if (IsPlaying)
            OnEnd();
    }
}
