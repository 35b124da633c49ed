namespace VEM.Engine;

/// <summary>Shows one movie at a time in the rectangle of its object.</summary>
public sealed class VideoPlayer : Component
{
    VideoClip? movie;

    /// <summary>A template whose root is a <see cref="VideoClip"/>. Setting it ends the previous movie and releases it.</summary>
    public Template? Clip
    {
        get;
        set
        {
            field = value;
            IsPrepared = false;
            Release();
        }
    }

    /// <summary>From 0 to 1.</summary>
    public float Volume
    {
        get;
        set
        {
            field = value;
            movie?.Volume = value;
        }
    } = 1;

    /// <summary>Whether movies repeat. Only affects movies that are started afterwards.</summary>
    public bool Loop { get; set; }
    public bool IsPrepared { get; private set; }
    public bool IsPlaying => movie is { IsPlaying: true };

    /// <summary>The seconds since the beginning of the movie.</summary>
    public float Time => movie?.Time ?? 0;

    /// <summary>Called in the frame after each <see cref="Prepare"/>, even if the player is hidden or was stopped meanwhile.</summary>
    public event Action? Prepared;
    public event Action? Started;

    /// <summary>Called at the end of the movie, for a looping one each time. Pausing it now keeps the last frame visible.</summary>
    public event Action? Ended;

    /// <summary>Builds the movie while it is hidden, so that it can be played without a delay.</summary>
    public void Prepare()
    {
        if (Clip is not { } clip)
            return;
        movie ??= Build(clip);
        TellPrepared(clip).Forget();
    }

    public void Play(Template clip)
    {
        Clip = clip;
        Play();
    }

    /// <summary>Shows the first frame immediately, or continues after a pause.</summary>
    public void Play()
    {
        if (Clip is null || IsPlaying)
            return;
        if (movie is { IsPaused: true })
        {
            movie.Object.ResumeAll();
            return;
        }
        Stop();
        movie ??= Build(Clip);
        movie.Loop |= Loop;
        movie.Object.SetActive(true);
        movie.Play();
    }

    public void Pause()
    {
        if (IsPlaying)
            movie!.Object.PauseAll();
    }

    /// <summary>Hides the movie and resets it. A movie that has not started stays prepared.</summary>
    public void Stop()
    {
        if (movie is { Object.ActiveSelf: true })
            Release();
    }

    VideoClip Build(Template clip)
    {
        var made = clip.Instantiate<VideoClip>(Object, active: false);
        (made.Volume, made.Hold) = (Volume, true);
        made.Played += () => Started?.Invoke();
        made.Wrapped += () => Ended?.Invoke();
        made.Stopped += () =>
        {
            if (made == movie && made.IsRunning)
                Ended?.Invoke();
        };
        return made;
    }

    async Task TellPrepared(Template clip)
    {
        await Clock.NextFrame(Gone);
        if (Clip != clip)
            return;
        IsPrepared = true;
        Prepared?.Invoke();
    }

    void Release()
    {
        (VideoClip? old, movie) = (movie, null);
        old?.Object.SetActive(false);
        old?.Object.Destroy();
    }
}
