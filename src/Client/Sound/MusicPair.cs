namespace VEM.Sound;

/// <summary>Two channels that play one piece of music: the second goes on with the loop where the first one's intro ends.</summary>
sealed class MusicPair(SoundChannel first, SoundChannel second)
{
    readonly LatestOrder order = new();
    float level;

    public bool IsPlaying => first.IsPlaying || second.IsPlaying;

    /// <summary>The part of its volume that this music is heard with: less than 1 while it fades, 0 when it goes on in silence.</summary>
    public float Share { get; private set; } = 1;

    /// <summary>Whether it fades only because nothing has followed it yet.</summary>
    public bool IsLeaving { get; private set; }

    /// <summary>Sets the volume that the music has when it is not faded.</summary>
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

    /// <summary>Gets a piece ready to start. The old one plays until then.</summary>
    /// <returns>False when something newer took the pair meanwhile.</returns>
    public async Task<bool> Load(Music music)
    {
        CancellationToken dropped = order.Begin();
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

    /// <summary>Takes clips that are loaded already.</summary>
    public void Take(SoundClip intro, SoundClip? loop)
    {
        Clear();
        first.Clip = intro;
        second.Clip = loop;
        first.Loop = loop is null;
        second.Loop = true;
    }

    /// <summary>Both channels get their start in the same frame, so the loop follows to the sample.</summary>
    public void Start(double delay = 0)
    {
        first.PlayAfter(delay);
        second.PlayAfter(delay + (first.Clip?.Length ?? 0));
    }

    /// <summary>
    /// Fades in real time, so that a question that stops the game doesn't hold it. A newer fade, start or stop ends this one, which then does
    /// not call back.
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

    /// <summary>Fades until nothing is left of it, or until the next piece begins.</summary>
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

    /// <summary>Drops a piece that still loads.</summary>
    public void CancelLoad() => order.Cancel();

    /// <summary>Ends what plays. A piece that still loads is not dropped: a fade may end while the next one is on its way.</summary>
    public void Stop()
    {
        EndFade();
        first.Stop();
        second.Stop();
    }

    /// <summary>Stops, and lets go of the clips.</summary>
    public void Clear()
    {
        Stop();
        first.Take(null);
        second.Take(null);
    }

    /// <summary>Gives back a downloaded clip, or all without a path; what plays goes on.</summary>
    public void Release(string? path)
    {
        first.Release(path);
        second.Release(path);
    }
}
