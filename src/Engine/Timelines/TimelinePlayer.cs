namespace VEM.Engine;

/// <summary>Plays a clip on request. At its end everything stays as it is. Stopping it resets everything.</summary>
public class TimelinePlayer : ClipPlayer
{
    TaskCompletionSource? end;

    /// <summary>The length in seconds; 0 uses the last key or marker.</summary>
    public float Length { get; set; }
    public bool Loop { get; set; }

    /// <summary>Whether the timeline stays in its last state at the end. If not, it stops there, and its time is reset to 0.</summary>
    public bool Hold { get; set; } = true;

    /// <summary>Whether it restarts each time its object is shown.</summary>
    public bool PlaysOnEnable { get; set; }

    /// <summary>The current clip, for a player with several. Changing it stops the player.</summary>
    public string Clip
    {
        get;
        set
        {
            if (field == value)
                return;
            field = value;
            // When a template sets this, the children don't exist yet.
            if (Object.IsOnStage)
                ChangeClip();
        }
    } = "";

    public event Action? Played;

    /// <summary>Called when a looping clip restarts.</summary>
    public event Action? Wrapped;

    /// <summary>Called when the clip has ended, or was stopped or hidden before.</summary>
    public event Action? Stopped;

    private protected override string ClipName => Clip;
    private protected override float GivenLength => Length;
    private protected override bool Repeats => Loop;

    bool IsUnderWay => IsPlaying || IsPaused;

    /// <summary>Plays from the beginning, or continues after a pause. Does nothing if the player is hidden or disabled.</summary>
    public virtual void Play()
    {
        if (IsPaused)
        {
            Resume();
            return;
        }
        if (!IsRunning)
            return;
        Rewind();
        Gather();
        Run();
        Apply();
        Played?.Invoke();
    }

    public void Play(string clip)
    {
        Clip = clip;
        Play();
    }

    /// <summary>Plays the clip and waits until it has <see cref="Stopped"/>. The task is cancelled if the object is destroyed.</summary>
    public Task PlayToEnd()
    {
        Play();
        return IsUnderWay ? (end ??= new TaskCompletionSource()).Task : Task.CompletedTask;
    }

    public virtual void Stop()
    {
        bool wasUnderWay = IsUnderWay;
        Rewind();
        if (wasUnderWay)
            TellStopped();
    }

    protected internal override void OnEnable()
    {
        base.OnEnable();
        if (PlaysOnEnable)
            Play();
    }

    protected internal override void OnDisable()
    {
        base.OnDisable();
        if (IsUnderWay)
            HaltAndTell();
    }

    private protected override void OnWrap() => Wrapped?.Invoke();

    private protected override void OnEnd()
    {
        if (Hold)
            HaltAndTell();
        else
            Stop();
    }

    void ChangeClip()
    {
        Stop();
        Gather();
    }

    void HaltAndTell()
    {
        Halt();
        TellStopped();
    }

    void TellStopped()
    {
        (TaskCompletionSource? waiting, end) = (end, null);
        Stopped?.Invoke();
        if (Object.IsDestroyed)
            waiting?.SetCanceled();
        else
            waiting?.SetResult();
    }
}
