namespace VEM.Engine;

/// <summary>Plays one clip at a time. All changes within the same frame take effect at the same sample.</summary>
public sealed class SoundSource(SoundMixer mixer)
{
    SoundClip? clip;
    volatile Playback? playback;
    bool isPaused;
    volatile float volume = 1;
    volatile bool loop;

    /// <summary>Changing the clip stops the current one. The new one isn't started.</summary>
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

    /// <summary>Whether the clip restarts at its end. It can be changed until the end is reached.</summary>
    public bool Loop
    {
        get => loop;
        set => loop = value;
    }

    /// <summary>How many seconds the sound takes to fade out when it is stopped. The next clip can already be played meanwhile.</summary>
    public double FadeOut { get; set; }

    /// <summary>Whether the sound has started and not ended yet. A scheduled sound counts, a paused one doesn't.</summary>
    public bool IsPlaying => playback is { HasEnded: false } && !isPaused;

    /// <summary>The position in the clip in seconds.</summary>
    public double Position => playback?.Position ?? 0;

    /// <summary>Returns whether this playback has not been stopped or replaced. The mixer learns of that only at the end of the frame.</summary>
    internal bool Plays(Playback each) => playback == each;

    /// <summary>Plays the clip from its beginning.</summary>
    public void Play() => PlayAt(mixer.Time);

    /// <summary>Plays the clip from its beginning at a certain time of the mixer, with the precision of a sample.</summary>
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

    /// <summary>Pauses the clip. A scheduled one starts later by the length of the pause.</summary>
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
