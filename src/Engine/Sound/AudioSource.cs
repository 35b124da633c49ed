namespace VEM.Engine;

/// <summary>Plays one clip at a time for its object, on the game's sound device; it falls silent with the object.</summary>
public class AudioSource : Component
{
    SoundMixer mixer = GameLoop.Current.Sound.Mixer;
    SoundSource source;

    public AudioSource() => source = new SoundSource(mixer);

    /// <summary>Makes it play on <see cref="SoundDevice.Music"/>. To be called before anything else.</summary>
    public void UseForMusic() => source = new SoundSource(mixer = GameLoop.Current.Sound.Music);

    /// <summary>Another clip ends the one that plays; it does not start by itself.</summary>
    public SoundClip? Clip
    {
        get => source.Clip;
        set => source.Clip = value;
    }

    /// <summary>From 0 to 1.</summary>
    public float Volume
    {
        get => source.Volume;
        set => source.Volume = value;
    }

    /// <summary>Whether the clip begins anew at its end.</summary>
    public bool Loop
    {
        get => source.Loop;
        set => source.Loop = value;
    }

    /// <summary>Seconds that the sound takes to fade when it is stopped.</summary>
    public double FadeOut
    {
        get => source.FadeOut;
        set => source.FadeOut = value;
    }

    /// <summary>True from the start, also of a scheduled one, to the end; not while paused.</summary>
    public bool IsPlaying => source.IsPlaying;

    /// <summary>Seconds into the clip.</summary>
    public double Position => source.Position;

    /// <summary>Plays the clip from its beginning. What starts in the same frame starts at the same sample.</summary>
    public void Play() => source.Play();

    /// <summary>Plays the clip from its beginning after some seconds of sound, exact to the sample.</summary>
    public void PlayAfter(double seconds) => source.PlayAt(mixer.Time + seconds);

    public virtual void Stop() => source.Stop();

    /// <summary>Holds the clip where it is; one that is scheduled begins as much later.</summary>
    public void Pause() => source.Pause();

    public void Resume() => source.Resume();

    protected internal override void OnDestroy() => Stop();
}
