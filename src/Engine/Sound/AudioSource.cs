namespace VEM.Engine;

/// <summary>Plays one clip at a time on the game's sound device. It stops when its object is destroyed.</summary>
public class AudioSource : Component
{
    SoundMixer mixer = GameLoop.Current.Sound.Mixer;
    SoundSource source;

    public AudioSource() => source = new SoundSource(mixer);

    /// <summary>Uses <see cref="SoundDevice.Music"/>. Must be called before anything else.</summary>
    public void UseForMusic()
    {
        mixer = GameLoop.Current.Sound.Music;
        source = new SoundSource(mixer);
    }

    /// <summary>Changing the clip stops the current one. The new one isn't started.</summary>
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

    /// <summary>Whether the clip restarts at its end.</summary>
    public bool Loop
    {
        get => source.Loop;
        set => source.Loop = value;
    }

    /// <summary>How many seconds the sound takes to fade out when it is stopped.</summary>
    public double FadeOut
    {
        get => source.FadeOut;
        set => source.FadeOut = value;
    }

    /// <summary>Whether the sound has started and not ended yet. A scheduled sound counts, a paused one doesn't.</summary>
    public bool IsPlaying => source.IsPlaying;

    /// <summary>The position in the clip in seconds.</summary>
    public double Position => source.Position;

    /// <summary>Plays the clip from its beginning. Sounds that are started in the same frame are exactly synchronous.</summary>
    public void Play() => source.Play();

    /// <summary>Plays the clip from its beginning after some seconds, with the precision of a sample.</summary>
    public void PlayAfter(double seconds) => source.PlayAt(mixer.Time + seconds);

    public virtual void Stop() => source.Stop();

    /// <summary>Pauses the clip. A scheduled one starts later by the length of the pause.</summary>
    public void Pause() => source.Pause();

    public void Resume() => source.Resume();

    protected internal override void OnDestroy() => Stop();
}
