namespace VEM.Engine;

/// <summary>
/// The root of a movie: pictures, texts and figures that move by its timeline, with a sound. It is written as a template, and so
/// it is as sharp as the screen and takes next to no room.
/// </summary>
public sealed class VideoClip : TimelinePlayer
{
    readonly SoundSource source = new(GameLoop.Current.Sound.Mixer);

    /// <summary>A built-in sound by its path.</summary>
    public string Sound { get; set; } = "";

    /// <summary>From 0 to 1.</summary>
    public float Volume
    {
        get => source.Volume;
        set => source.Volume = value;
    }

    public override void Play()
    {
        base.Play();
        source.Clip = Sound.Length == 0 ? null : Resources.Load<SoundClip>(Sound);
        source.Play();
    }

    public override void Stop()
    {
        source.Stop();
        base.Stop();
    }

    protected internal override void OnDestroy() => source.Stop();
}
