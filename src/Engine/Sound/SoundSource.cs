namespace VEM.Engine;

/// <summary>Plays one clip at a time. All that the game does in one frame takes effect at the same sample.</summary>
public sealed class SoundSource(SoundMixer mixer)
{
    SoundClip? clip;
    Playback? playback;
    bool isPaused;
    volatile float volume = 1;
    volatile bool loop;

    /// <summary>Another clip ends the one that plays; it does not start by itself.</summary>
    public SoundClip? Clip
    {
        get => clip;
        set
        {
            if (clip == value)
                return;
            Stop();
            clip = value;
        }
    }

    /// <summary>From 0 to 1.</summary>
    public float Volume
    {
        get => volume;
        set => volume = value > 0 ? Math.Min(value, 1) : 0;
    }

    /// <summary>Whether the clip begins anew at its end; looked at when the end is reached.</summary>
    public bool Loop
    {
        get => loop;
        set => loop = value;
    }

    /// <summary>Seconds that the sound takes to fade when it is stopped. Whatever starts here next is already heard over it.</summary>
    public double FadeOut { get; set; }

    /// <summary>True from the start, also of one that is scheduled, to the end; not while paused.</summary>
    public bool IsPlaying => playback is { HasEnded: false } && !isPaused;

    /// <summary>Seconds into the clip.</summary>
    public double Position => playback?.Position ?? 0;

    /// <summary>Plays the clip from its beginning.</summary>
    public void Play() => PlayAt(mixer.Time);

    /// <summary>Plays the clip from its beginning at a moment of the mixer's clock, exact to the sample.</summary>
    public void PlayAt(double moment)
    {
        Stop();
        if (clip is not { SampleCount: > 0 })
            return;
        long wait = (long)Math.Round((moment - mixer.Time) * SoundMixer.SampleRate);
        playback = new Playback(this, clip, Math.Max(0, wait));
        mixer.Give(playback, SoundOrder.Start);
    }

    public void Stop()
    {
        if (playback is { HasEnded: false })
            mixer.Give(playback, SoundOrder.Stop);
        playback = null;
        isPaused = false;
    }

    /// <summary>Holds the clip where it is; one that is scheduled begins as much later.</summary>
    public void Pause()
    {
        if (!IsPlaying)
            return;
        isPaused = true;
        mixer.Give(playback!, SoundOrder.Pause);
    }

    public void Resume()
    {
        if (!isPaused)
            return;
        isPaused = false;
        mixer.Give(playback!, SoundOrder.Resume);
    }
}
