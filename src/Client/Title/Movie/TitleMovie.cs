namespace VEM.Title;

/// <summary>The title's moving picture with its music.</summary>
public sealed class TitleMovie : Component
{
    const float Fade = 0.8f;

    /// <summary>A piece that is built in, since the title comes before any download.</summary>
    public string Music { get; set; } = "";

    public void Play()
    {
        if (SoundData.GetBgm(Music) is { } clip)
            SoundManager.Instance.PlayBgm(clip, Fade, loop: true);
    }

    /// <summary>Ends the music; the picture lives on behind what comes before it.</summary>
    public void Stop() => SoundManager.Instance.StopBgm(-1, Fade);
}
