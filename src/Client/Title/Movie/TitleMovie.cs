namespace VEM.Title;

/// <summary>The animated picture behind the title, with its music.</summary>
public sealed class TitleMovie : Component
{
    const float Fade = 0.8f;

    /// <summary>The name of the music. It must be built in, because the title comes before any download.</summary>
    public string Music { get; set; } = "";

    public void Play()
    {
        if (SoundData.GetBgm(Music) is { } clip)
            SoundManager.Instance.PlayBgm(clip, Fade, loop: true);
    }

    /// <summary>Stops only the music. The picture keeps moving behind whatever is shown next.</summary>
    public void Stop() => SoundManager.Instance.StopBgm(-1, Fade);
}
