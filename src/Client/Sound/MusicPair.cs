namespace VEM.Sound;

/// <summary>Two channels that play one piece of music: the first plays the intro, and then the second repeats the loop.</summary>
sealed class MusicPair(SoundChannel first, SoundChannel second)
{
    readonly LatestOperation operation = new();
    float level;

    public bool IsPlaying => first.IsPlaying || second.IsPlaying;

    /// <summary>The volume to which this music is faded: 1 for its full volume, 0 for silence.</summary>
    public float Share { get; private set; } = 1;

    /// <summary>Whether the music is fading out slowly until another piece starts.</summary>
    public bool IsLeaving { get; private set; }

    /// <summary>Sets the full volume of the music, which a fade reduces.</summary>
    public void SetLevel(float volume)
    {
        level = volume;
        SetShare(Share);
    }

    void SetShare(float value)
    {
        Share = value;
        first.Volume = second.Volume = level * value;
    }

    /// <summary>Loads a piece, so that it can be started. The old one plays until the new one is loaded.</summary>
    /// <returns>False if a newer request has cancelled this one.</returns>
    public async Task<bool> Load(Music music)
    {
        CancellationToken dropped = operation.Begin();
        IDisposableAsset<SoundClip>?[] clips = await Task.WhenAll(Find(music.Intro, dropped), Find(music.Loop, dropped));
        if (dropped.IsCancellationRequested)
        {
            foreach (IDisposableAsset<SoundClip>? clip in clips)
                clip?.Dispose();
            return false;
        }
        Stop();
        first.Take(clips[0]);
        second.Take(clips[1]);
        first.Loop = music.Repeats && music.Loop.Length == 0;
        second.Loop = true;
        if (music.Loop.Length > 0 && second.Clip is null)
            VEMDebug.LogError($"{music.Loop}は存在しないBGMです。");
        return true;
    }

    static Task<IDisposableAsset<SoundClip>?> Find(string name, CancellationToken dropped) =>
        name.Length == 0
            ? Task.FromResult<IDisposableAsset<SoundClip>?>(null)
            : AssetWrapper<SoundClip>.Load($"{SoundManager.SOUND_PATH}{name}.ogg", dropped);

    /// <summary>Sets clips that are already loaded.</summary>
    public void Take(SoundClip intro, SoundClip? loop)
    {
        Clear();
        first.Clip = intro;
        second.Clip = loop;
        first.Loop = loop is null;
        second.Loop = true;
    }

    /// <summary>Starts both channels in the same frame, so that the loop follows the intro without a gap.</summary>
    public void Start(double delay = 0)
    {
        first.PlayAfter(delay);
        second.PlayAfter(delay + (first.Clip?.Length ?? 0));
    }

    /// <summary>
    /// Fades the music. Uses real time, because a dialog may pause the game. A newer fade, start or stop cancels this one, and then
    /// <paramref name="done"/> isn't called.
    /// </summary>
    public void Fade(float from, float to, float seconds, Action? done = null)
    {
        EndFade();
        SetShare(from);
        if (seconds > 0)
        {
            GameLoop.Current.Motion.Play(
                first.Object,
                from,
                to,
                new TweenSettings(seconds, Ease: Ease.Linear, RealTime: true, OnComplete: done),
                SetShare
            );
            return;
        }
        SetShare(to);
        done?.Invoke();
    }

    /// <summary>Fades the music out. The next piece ends the fade early.</summary>
    public void Leave(float seconds)
    {
        Fade(Share, 0, seconds, Clear);
        IsLeaving = true;
    }

    void EndFade()
    {
        GameLoop.Current.Motion.Stop(first.Object);
        IsLeaving = false;
    }

    /// <summary>Cancels the loading of a piece.</summary>
    public void CancelLoad() => operation.Cancel();

    /// <summary>
    /// Stops the music. It doesn't cancel a piece that is still loading, because a fade can end while the next piece is loaded.
    /// </summary>
    public void Stop()
    {
        EndFade();
        first.Stop();
        second.Stop();
    }

    /// <summary>Stops the music, and releases its clips.</summary>
    public void Clear()
    {
        Stop();
        first.Take(null);
        second.Take(null);
    }

    /// <summary>Releases the downloaded clip with this path, or all if there is no path. The music that is playing continues.</summary>
    public void Release(string? path)
    {
        first.Release(path);
        second.Release(path);
    }
}
