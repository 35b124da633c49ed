namespace VEM.Engine;

/// <summary>
/// The root of a movie: pictures, texts and figures that move by its timeline, with a sound. It is written as a template, and so
/// it is as sharp as the screen and takes next to no room.
/// </summary>
public sealed class VideoClip : TimelinePlayer
{
    readonly SoundSource source = new(GameLoop.Current.Sound.Mixer);

    /// <summary>A built-in sound by its path, or a downloaded one by its key, which is loaded with the movie.</summary>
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
