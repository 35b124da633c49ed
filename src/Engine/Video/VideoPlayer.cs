namespace VEM.Engine;

/// <summary>Shows one movie at a time in its object's rectangle.</summary>
public sealed class VideoPlayer : Component
{
    VideoClip? clip;
    float volume = 1;

    /// <summary>From 0 to 1.</summary>
    public float Volume
    {
        get => volume;
        set
        {
            volume = value;
            if (clip is not null)
                clip.Volume = value;
        }
    }

    public bool IsPlaying => clip is { IsPlaying: true };

    /// <summary>The movie has come to its end.</summary>
    public event Action? Ended;

    /// <param name="movie">A template whose root is a <see cref="VideoClip"/>.</param>
    public void Play(Template movie)
    {
        Stop();
        var made = clip = movie.Instantiate<VideoClip>(Object);
        made.Volume = volume;
        made.Stopped += () =>
        {
            if (made == clip)
                Ended?.Invoke();
        };
        made.Play();
    }

    /// <summary>Ends the movie and lets go of it.</summary>
    public void Stop()
    {
        VideoClip? old = clip;
        clip = null;
        old?.Object.Destroy();
    }
}
