namespace VEM.Engine;

/// <summary>
/// Plays the <see cref="Track"/>s of its object and of all below it, except those of other players there. At its end everything
/// stays as it is; stopping brings it back to where it was.
/// </summary>
public class TimelinePlayer : Component
{
    Track[] tracks = [];

    /// <summary>In seconds; without it the longest track decides.</summary>
    public float Length { get; set; }
    public bool Loop { get; set; }

    /// <summary>Whether it begins anew whenever its object appears.</summary>
    public bool PlaysOnEnable { get; set; }

    /// <summary>Whether it goes on in a pause of the game.</summary>
    public bool RealTime { get; set; }

    /// <summary>Seconds since its beginning.</summary>
    public float Time { get; private set; }
    public bool IsPlaying { get; private set; }

    public event Action? Played;

    /// <summary>It has come to its end, was stopped, or was hidden while it played.</summary>
    public event Action? Stopped;

    protected internal override void OnEnable()
    {
        if (PlaysOnEnable)
            Play();
    }

    /// <summary>Plays from the beginning. A hidden or disabled player stays as it is.</summary>
    public virtual void Play()
    {
        if (!IsRunning)
            return;
        Rest();
        tracks = [.. Object.GetAllInChildren<Track>().Where(track => track.Object.GetInParents<TimelinePlayer>() == this)];
        if (Length <= 0)
            Length = tracks.Length == 0 ? 0 : tracks.Max(track => track.Length);
        Time = 0;
        IsPlaying = true;
        Apply();
        Played?.Invoke();
    }

    public virtual void Stop()
    {
        Rest();
        Time = 0;
        End();
    }

    void Rest()
    {
        foreach (Track track in tracks)
        {
            if (!track.IsDestroyed)
                track.Rest();
        }
    }

    void End()
    {
        if (!IsPlaying)
            return;
        IsPlaying = false;
        Stopped?.Invoke();
    }

    protected internal override void Update()
    {
        if (!IsPlaying)
            return;
        Time += RealTime ? Clock.RealDelta : Clock.Delta;
        bool ends = Time >= Length && !Loop;
        if (ends)
            Time = Length;
        else if (Time >= Length)
            Time = Length > 0 ? Time % Length : 0;
        Apply();
        if (ends)
            End();
    }

    void Apply()
    {
        foreach (Track track in tracks)
        {
            if (!track.IsDestroyed)
                track.Apply(Time);
        }
    }

    protected internal override void OnDisable() => End();
}
