namespace VEM.Engine;

/// <summary>
/// The root of a movie: pictures, texts and figures that are animated by its timeline, with sound. Movies are written as templates, so they
/// are as sharp as the screen and need very little space.
/// </summary>
public sealed class VideoClip : TimelinePlayer
{
    readonly SoundSource source = new(GameLoop.Current.Sound.Mixer);

    /// <summary>The path of a built-in sound, or the key of a downloaded one, which is loaded with the movie.</summary>
    public string Sound { get; set; } = "";

    /// <summary>From 0 to 1.</summary>
    public float Volume
    {
        get => source.Volume;
        set => source.Volume = value;
    }

    public VideoClip()
    {
        Played += PlaySound;
        Wrapped += PlaySound;
    }

    public override void Pause()
    {
        source.Pause();
        base.Pause();
    }

    public override void Resume()
    {
        source.Resume();
        base.Resume();
    }

    public override void Stop()
    {
        source.Stop();
        base.Stop();
    }

    protected internal override void OnDisable()
    {
        source.Stop();
        base.OnDisable();
    }

    void PlaySound()
    {
        source.Clip ??= Sound.Length == 0 ? null : Catalogue.Main?.Loaded<SoundClip>(Sound) ?? Resources.Load<SoundClip>(Sound);
        source.Play();
    }
}
