namespace VEM.Engine;

/// <summary>Plays a clip when it is told to. At its end everything stays as it is; stopping brings it back to where it was.</summary>
public class TimelinePlayer : ClipPlayer
{
    TaskCompletionSource? end;

    /// <summary>In seconds; without it the last key or marker decides.</summary>
    public float Length { get; set; }
    public bool Loop { get; set; }

    /// <summary>Off: at its end it stops, and its time is 0 again.</summary>
    public bool Hold { get; set; } = true;

    /// <summary>Whether it begins anew whenever its object appears.</summary>
    public bool PlaysOnEnable { get; set; }

    /// <summary>For a player with several clips: the one that it plays. Another one stops it.</summary>
    public string Clip
    {
        get;
        set
        {
            if (field == value)
                return;
            field = value;
            // Set by a template, it has no children yet.
            if (Object.IsOnStage)
                ChangeClip();
        }
    } = "";

    public event Action? Played;

    /// <summary>A looping clip has come to its end and begins anew.</summary>
    public event Action? Wrapped;

    /// <summary>It has come to its end, was stopped, or was hidden while it played.</summary>
    public event Action? Stopped;

    private protected override string ClipName => Clip;
    private protected override float GivenLength => Length;
    private protected override bool Repeats => Loop;

    bool IsUnderWay => IsPlaying || IsPaused;

    /// <summary>Plays from the beginning, or goes on after a pause. A hidden or disabled player stays as it is.</summary>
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

    /// <summary>Plays, and waits until it has <see cref="Stopped"/>; cancelled when the object is destroyed.</summary>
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
