namespace VEM.Sound;

/// <summary>
/// A channel that also plays downloaded clips. Its newest order counts: what still loads is dropped when something else
/// starts on the channel, or when it is stopped.
/// </summary>
public sealed class SoundChannel : AudioSource
{
    readonly LatestOrder order = new();
    IDisposableAsset<SoundClip>? asset;

    /// <summary>Whether a clip is on its way to be played here.</summary>
    public bool IsLoading { get; private set; }

    /// <summary>Gets a downloaded clip ready. What plays until then is over.</summary>
    /// <returns>False when there is no such clip, or when it is no longer wanted.</returns>
    public async Task<bool> Load(string path)
    {
        CancellationToken dropped = order.Begin();
        IsLoading = true;
        IDisposableAsset<SoundClip>? loaded = await AssetWrapper<SoundClip>.Load(path, dropped);
        if (dropped.IsCancellationRequested)
        {
            loaded?.Dispose();
            return false;
        }
        IsLoading = false;
        Take(loaded);
        return loaded is not null;
    }

    /// <summary>Takes over a loaded clip and gives back the one before.</summary>
    internal void Take(IDisposableAsset<SoundClip>? loaded)
    {
        asset?.Dispose();
        asset = loaded;
        Clip = loaded?.Value;
    }

    /// <summary>Gives back the clip, if it was loaded from this path or none is told; what plays goes on.</summary>
    internal void Release(string? path)
    {
        if (path is not null && asset?.Path != path)
            return;
        asset?.Dispose();
        asset = null;
    }

    public void Play(SoundClip clip, float volume, bool loop = false)
    {
        if (Clip != clip)
            Take(null);
        Clip = clip;
        Play(volume, loop);
    }

    public void Play(float volume, bool loop = false)
    {
        DropLoad();
        Volume = volume;
        Loop = loop;
        Play();
    }

    public override void Stop()
    {
        DropLoad();
        base.Stop();
    }

    void DropLoad()
    {
        order.Cancel();
        IsLoading = false;
    }

    /// <summary>Waits until nothing plays here any more, also nothing that began later.</summary>
    public Task WhenSilent(CancellationToken stop) => Clock.Until(() => !IsPlaying, stop);

    public override void Dispose() => asset?.Dispose();
}
