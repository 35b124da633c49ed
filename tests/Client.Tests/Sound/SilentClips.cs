namespace VEM.Tests;

/// <summary>
/// Provides a silent clip for every path except <see cref="Missing"/>. A name can end with the clip's length in seconds: "long 20".
/// </summary>
public sealed class SilentClips : AssetWrapper<SoundClip>.ILoader
{
    readonly Dictionary<string, TaskCompletionSource> held = [];

    /// <summary>The names of the clips that were loaded and not released yet.</summary>
    public List<string> InUse { get; } = [];

    public string Missing { get; set; } = "missing";

    /// <summary>Makes loads of this clip wait until the returned action is called.</summary>
    public Action Hold(string name)
    {
        TaskCompletionSource source = held[name] = new();
        return source.SetResult;
    }

    public async Task<IDisposableAsset<SoundClip>?> LoadAssetAsync(string path, CancellationToken token)
    {
        string name = Path.GetFileNameWithoutExtension(path);
        // Don't check the token after the wait: a real load that is cancelled too late returns its clip as well.
        if (held.TryGetValue(name, out TaskCompletionSource? source))
            await source.Task;
        if (name == Missing)
            return null;
        double seconds = double.TryParse(name.Split(' ')[^1], out double length) ? length : 10;
        var clip = SoundClip.FromSamples(new float[(int)(seconds * 8000)], 1, 8000);
        InUse.Add(name);
        return new DisposableAsset<SoundClip>(clip, () => InUse.Remove(name), false, path);
    }

    public async Task<List<IDisposableAsset<SoundClip>>> LoadAssetListAsync(string[] paths, CancellationToken token) =>
        [.. (await Task.WhenAll(paths.Select(path => LoadAssetAsync(path, token)))).OfType<IDisposableAsset<SoundClip>>()];

    public IReadOnlyCollection<IDisposableAsset<SoundClip>> GetCache() => [];

    public void Release() { }

    public void ReleaseCache(IDisposableAsset<SoundClip> handle) => handle.Dispose();

    public void ReleaseCache(string path) { }

    public void ReleaseCache(SoundClip asset) { }
}
