namespace VEM.Sound;

/// <summary>
/// A channel that can also play downloaded clips. The latest request wins: a clip that is still loading is dropped if something else starts
/// on the channel, or if the channel is stopped.
/// </summary>
public sealed class SoundChannel : AudioSource
{
    readonly LatestOperation operation = new();
    IDisposableAsset<SoundClip>? asset;

    /// <summary>Whether a clip is being loaded to be played here.</summary>
    public bool IsLoading { get; private set; }

    /// <summary>Loads a downloaded clip, and replaces the current clip with it.</summary>
    /// <returns>False if there is no such clip, or if the load was cancelled.</returns>
    public async Task<bool> Load(string path)
    {
        CancellationToken dropped = operation.Begin();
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

    /// <summary>Replaces the current clip with a loaded one, and releases the old one.</summary>
    internal void Take(IDisposableAsset<SoundClip>? loaded)
    {
        asset?.Dispose();
        asset = loaded;
        Clip = loaded?.Value;
    }

    /// <summary>Releases the clip if it has this path, or if there is no path. A clip that is playing continues.</summary>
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
        operation.Cancel();
        IsLoading = false;
    }

    /// <summary>Waits until the channel is silent, even if something else has started on it meanwhile.</summary>
    public Task WhenSilent(CancellationToken stop) => Clock.Until(() => !IsPlaying, stop);

    public override void Dispose() => asset?.Dispose();
}
