namespace VEM.Engine;

/// <summary>Shows one movie at a time in its object's rectangle.</summary>
public sealed class VideoPlayer : Component
{
    VideoClip? movie;

    /// <summary>A template whose root is a <see cref="VideoClip"/>. Setting it ends the movie before and lets go of it.</summary>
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

    /// <summary>Whether movies that are played from now on begin anew at their end.</summary>
    public bool Loop { get; set; }
    public bool IsPrepared { get; private set; }
    public bool IsPlaying => movie is { IsPlaying: true };

    /// <summary>Seconds since the movie's beginning.</summary>
    public float Time => movie?.Time ?? 0;

    /// <summary>In the frame after each <see cref="Prepare"/>, also when the player is hidden or was stopped meanwhile.</summary>
    public event Action? Prepared;
    public event Action? Started;

    /// <summary>The movie has come to its end, a looping one in every round. Pausing now keeps the last picture.</summary>
    public event Action? Ended;

    /// <summary>Builds the movie out of sight, so that playing it later costs no time.</summary>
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

    /// <summary>Shows the first picture in this frame, or goes on after a pause.</summary>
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

    /// <summary>Takes the picture away and goes back to the beginning. A movie that has not begun stays prepared.</summary>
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
